import { use, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { dayjs } from '@/pure/dates';
import { serverText } from '@/pure/replies';
import { nationalityMixPanelTrack, trackMixpanelButton, trackMixpanelPage } from '@/services/analytics';
import { eKycCallmeAttributes, eKycCallMeNow } from '@/services/api/documents';
import { useLoad, useSubmit } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { closeBeneath, type ParamsOf, reset, useParams } from '@/services/navigation';
import { alertError, showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Label } from '@/ui/Label';
import { useSizes } from '@/ui/sizes';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { PER_CLIENT } from '../form/loadStep';
import { ResultText, ResultView } from '../parts/ResultView';
import { Calling } from './Calling';
import { type Appointment, CallScheduleForm } from './CallScheduleForm';

type CallView =
  | { name: 'intro' | 'schedule' }
  | { name: 'calling'; callSid?: string }
  | { name: 'failed'; text?: string }
  | { name: 'scheduled'; appointment: Appointment };

/** What analytics calls each view, after "Create Live " or "Upgrade Account ". */
const PAGE_NAMES = {
  intro: 'Verification Data',
  calling: 'Verification Data Call Now',
  failed: 'Verification Data Call Now Failed',
  schedule: 'Verification Data Schedule',
  scheduled: 'Verification Data Schedule Success',
};

const NOT_REACHED =
  'Mohon maaf, tim QIVA tidak dapat menghubungi Anda. Segera jadwalkan verifikasi via telepon untuk melengkapi pendaftaran Akun Live Anda.';

const leave = () => reset('Dashboard');

/** The call by which the broker verifies an applicant: at once, or at a booked hour. */
export default function Callme() {
  const params = useParams<'Callme'>();
  // A link can switch the open page to another account's call, or to the booking form: it starts anew then.
  return <VerificationCall key={`${params.dataAccount?.live_id} ${params.typeCall}`} {...params} />;
}

const VerificationCall = ({
  dataAccount,
  typeCall,
  sourceSchedule,
  dataType,
  under21Check,
  nationality_type_id,
}: ParamsOf<'Callme'>) => {
  const { wp } = useSizes();
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  const [view, setView] = useState<CallView>({ name: typeCall === 'setSchedule' ? 'schedule' : 'intro' });
  const page = usePage();
  useBackPress(true, leave);

  const isUpgrade = !!dataType?.includes('upgrade');
  const family = isUpgrade ? 'Upgrade Account' : 'Create Live';
  const trackPage = (name: string) =>
    trackMixpanelPage(
      name,
      nationalityMixPanelTrack(isUpgrade ? 'upgrade' : 'full', nationality_type_id, under21Check),
    );
  const trackButton = (
    label: string,
    buttonType = 'Primary',
    buttonPageName = `Create Live ${PAGE_NAMES[view.name]}`,
  ) =>
    trackMixpanelButton(
      {
        buttonPageName,
        buttonName: `Click ${label}`,
        buttonType,
        buttonCddType: dataType && (isUpgrade ? 'Upgrade' : 'Standard'),
      },
      { 'Source Schedule': sourceSchedule },
    );
  const show = (next: CallView) => {
    setView(next);
    trackPage(`${family} ${PAGE_NAMES[next.name]}`);
    if (typeCall === 'setSchedule') trackPage(`${family} ${PAGE_NAMES.schedule}`);
  };

  const { data, state, reload } = useLoad(
    eKycCallmeAttributes,
    dataAccount ? { live_id: dataAccount.live_id } : null,
    PER_CLIENT,
  );
  const attributes = dataAccount && data?.[dataAccount.live_id];
  const trackIntro = useEffectEvent(() => trackPage(`${family} ${PAGE_NAMES.intro}`));
  useEffect(() => {
    if (state === 'ready') trackIntro();
  }, [state]);

  const [callNow, isDialling] = useSubmit(eKycCallMeNow, {
    onDone: ({ data: call }) => show({ name: 'calling', callSid: call?.call_sid }),
    onError: (failure, isHere) => {
      const text = serverText(failure);
      show({ name: 'failed', text });
      if (!isHere) alertError(text || NOT_REACHED);
    },
  });
  const schedule = (buttonType: string) => {
    trackButton('Jadwalkan Verifikasi', buttonType);
    show({ name: 'schedule' });
  };

  /** The call ends by itself, and the user may be on another page by then. */
  const end = () => (isInFront(page) ? leave() : closeBeneath(['Callme']));

  const renderView = () => {
    if (view.name === 'calling')
      return (
        <Calling
          callSid={view.callSid}
          onCompleted={() => {
            trackPage(`${isUpgrade ? family : 'create Live'} Verification Data Call Now Success`);
            if (!isInFront(page)) showToast('Verifikasi via telepon berhasil.');
            end();
          }}
          onFailed={() => show({ name: 'failed' })}
          onTimeUp={end}
          onClose={() => {
            trackButton('Tutup Halaman', 'Hyperlink', 'Create Live Data Verification Call Now');
            leave();
          }}
        />
      );
    if (view.name === 'failed')
      return (
        <ResultView picture="callFailed" title="Tidak berhasil terhubung" text={view.text || NOT_REACHED}>
          <Button label="Jadwalkan Verifikasi" onPress={() => schedule('Primary')} />
        </ResultView>
      );
    if (view.name === 'scheduled')
      return (
        <ResultView
          picture="callScheduled"
          title="Verifikasi berhasil dijadwalkan"
          text="Tim QIVA akan menghubungi Anda pada hari"
        >
          <Label bold center size={14} color="mainColor">
            {dayjs(view.appointment.date).format('dddd DD MMMM YYYY')}, {view.appointment.time} WIB
          </Label>
          <ResultText>
            Pastikan Anda dapat dihubungi untuk menyelesaikan proses verifikasi Akun Live.
          </ResultText>
          <Button
            label="Selesai"
            onPress={() => {
              trackButton('Selesai');
              leave();
            }}
          />
        </ResultView>
      );
    if (view.name === 'schedule' && dataAccount)
      return (
        <CallScheduleForm
          dataAccount={dataAccount}
          lastDay={attributes?.call_data?.schedule_date_list?.[2]}
          onPress={() => trackButton('Jadwalkan Verifikasi')}
          onBooked={(appointment) => show({ name: 'scheduled', appointment })}
        />
      );
    return (
      <ResultView
        picture="call"
        title={'Verifikasi Akun Live Anda\nvia telepon'}
        text={
          'Registrasi Akun Live Anda perlu kami verifikasi\nvia telepon. Jangan khawatir, Anda bisa pilih\nwaktu terbaik untuk dihubungi dengan singkat.'
        }
      >
        {dataAccount && !!attributes?.is_allow_call_now && (
          <Button
            label="Telepon Saya Sekarang"
            testID="btn_callme"
            isSubmitting={isDialling}
            onPress={() => {
              trackButton('Telepon Saya Sekarang');
              void callNow({ process_id: dataAccount.process_id, live_id: dataAccount.live_id });
            }}
          />
        )}
        {!!attributes?.is_allow_call_later && (
          <VariantButton
            noGradient
            label="Jadwalkan Verifikasi"
            testID="btn_call_later"
            onPress={() => schedule('Secondary')}
          />
        )}
        {state === 'failed' && (
          <>
            <ResultText>Data belum dapat dimuat.</ResultText>
            <TextButton label="Coba Lagi" onPress={reload} />
          </>
        )}
      </ResultView>
    );
  };

  return (
    <>
      {renderView()}
      <View style={{ position: 'absolute', top: top + wp(16), right: wp(16) }}>
        <IconButton icon="x" name="Tutup" color={theme.white} onPress={leave} />
      </View>
    </>
  );
};
