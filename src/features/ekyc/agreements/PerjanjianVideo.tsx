import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { ADJUST_EVT } from '@/config/settings';
import { Video } from '@/platform/views/Video';
import { dayjs } from '@/pure/dates';
import {
  adjustEvent,
  ANALYTIC,
  nationalityMixPanelTrack,
  trackEvent,
  trackMixpanelPage,
  trackScreenView,
} from '@/services/analytics';
import { getConfig } from '@/services/api/content';
import { eKycFinishAccount } from '@/services/api/documents';
import { useInFront, useLoad, useSubmit } from '@/services/hooks';
import { push, reset } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { useAppSelector } from '@/store';
import { contactSalesSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Card } from '@/ui/Card';
import { Fact } from '@/ui/Fact';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PER_CLIENT } from '../form/loadStep';
import { LiveAccountProgressRevamp } from '../parts/LiveAccountProgressRevamp';
import { APPLICATION_FLOW, stepFlags, type StepProps } from '../stepRoute';
import { saveAndFinish } from './saveAndFinish';

const TITLE = 'Video Konfirmasi Wakil Pialang';

const getAgreementVideo = () => getConfig({ type: 'wp-video' });

const silenceSteps = () => {
  stepFlags.qivaEnterSuccessPage = true;
};

/** The last step of a full application or an upgrade. Agreeing, once the video has ended, submits it. */
export const PerjanjianVideo = ({
  typeAccount: dataType,
  nationality_type_id,
  under21Check,
  notifUpgradeAttributes,
}: StepProps) => {
  const styles = useStyles();
  const isInFront = useInFront();
  const isUpgrade = dataType === 'upgrade';
  const { data, state, reload } = useLoad(getAgreementVideo, undefined, PER_CLIENT);
  const [isWatched, setWatched] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const address = hasFailed ? undefined : data?.video_url;

  const isConfigured = !!data;
  useEffect(() => {
    if (!isConfigured) return;
    const name = dataType.includes('upgrade')
      ? 'Upgrade Account Video Agreement'
      : 'Create Live Video Agreement';
    trackMixpanelPage(name, nationalityMixPanelTrack(dataType, nationality_type_id, under21Check));
  }, [isConfigured, dataType, nationality_type_id, under21Check]);

  const [agree, isSubmitting] = useSubmit(
    () => {
      silenceSteps();
      if (!isUpgrade) return saveAndFinish('full_cdd');
      const live_id = (notifUpgradeAttributes || undefined)?.data?.info_account?.live_id ?? '';
      return eKycFinishAccount({ type_page: 'upgrade_cdd', live_id });
    },
    {
      ...APPLICATION_FLOW,
      onDone: ({ data: finished }) =>
        (isUpgrade ? reset : push)('Callme', {
          dataAccount: finished?.data,
          under21Check,
          nationality_type_id,
          dataType,
          sourceSchedule: 'Live Form',
        }),
      onSettled: ({ end }) => {
        if (end !== 'done') return;
        trackEvent(ANALYTIC.appLiveSuccess);
        if (isUpgrade) adjustEvent(ADJUST_EVT.registerLive);
        trackScreenView(isUpgrade ? tracks.upgradeCddSukses : tracks.fullCddSukses);
      },
    },
  );

  const retry = () => {
    setFailed(false);
    reload();
  };

  return (
    <>
      <LiveAccountProgressRevamp stage="agreement" currentStep={0.98} />
      <Page
        bar={
          <View style={styles.bar}>
            {!isWatched && (
              <Label center size={11} color="textGrey">
                Tonton video sampai selesai untuk melanjutkan.
              </Label>
            )}
            <SubmitButton
              label={translate('AgreeButton')}
              testID="btn_agree"
              isReady={isWatched}
              isSubmitting={isSubmitting}
              onPress={agree}
            />
          </View>
        }
      >
        <View style={styles.content}>
          <Label role="heading" bold center size={14} color="dark1">
            {TITLE}
          </Label>
          <View style={styles.player}>
            {address ? (
              <Video
                source={address}
                controlsLabel={TITLE}
                isPaused={isSubmitting || !isInFront}
                onEnd={() => setWatched(true)}
                onFailure={() => setFailed(true)}
              />
            ) : state === 'loading' ? (
              <ActivityIndicator aria-label="Memuat" color={theme.mainColor} />
            ) : (
              <NotLoaded onRetry={retry} />
            )}
          </View>
          <Fact label="Tanggal Pernyataan">{dayjs().format('DD-MM-YYYY')}</Fact>
          <SalesContact />
        </View>
      </Page>
    </>
  );
};

const SalesContact = () => {
  const styles = useStyles();
  const contact = useAppSelector(contactSalesSelector);
  const entry = (label: string, value: string | undefined, style?: object) => (
    <View style={[styles.entry, style]}>
      <Label size={10} color="textGrey">
        {label}
      </Label>
      <Label tight bold selectable>
        {value || '-'}
      </Label>
    </View>
  );
  return (
    <>
      <Label role="heading" bold center color="dark1">
        Contact Person Saya di QIVA
      </Label>
      <Card>
        <View style={styles.line}>
          {entry('Nama', contact?.sales_name)}
          {entry('No. Handphone', contact?.phone, styles.beside)}
        </View>
        <View style={[styles.line, styles.below]}>{entry('Email', contact?.email)}</View>
      </Card>
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  content: { gap: wp(12), paddingTop: wp(16) },
  player: {
    aspectRatio: 16 / 9,
    justifyContent: 'center',
    paddingHorizontal: wp(20),
    borderRadius: wp(16),
    overflow: 'hidden',
    backgroundColor: theme.inactive,
  },
  bar: { gap: wp(8) },
  line: { flexDirection: 'row' },
  entry: { flex: 1, paddingVertical: wp(10), paddingHorizontal: wp(14) },
  beside: { borderLeftWidth: 1, borderColor: theme.borderLine },
  below: { borderTopWidth: 1, borderColor: theme.borderLine },
}));
