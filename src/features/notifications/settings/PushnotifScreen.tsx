import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { openAppSettings } from '@/platform/linking/appSettings';
import { pushNotifPeopleSet, trackMixpanelPage } from '@/services/analytics';
import { store } from '@/store';
import { showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Message } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { Sheet } from '@/ui/sheets/Sheet';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PushSettingLoading, SwitchRow } from './parts';
import { PermissionCard } from './PermissionCard';
import { chooseSymbols } from './typeSettings';
import { useSignalPushes } from './useSignalPushes';

const TITLE = 'Trading Signal QIVA';
const BLOCKED = 'Izinkan notifikasi untuk situs ini di pengaturan browser Anda.';

const PushnotifScreen = () => {
  const styles = useStyles();
  const pushes = useSignalPushes();
  const { isAllowed, isBusy, isFailed, signal, count } = pushes;
  const [isAsking, setAsking] = useState(false);
  useEffect(() => void trackMixpanelPage('Other Push Notification'), []);
  useEffect(() => void pushNotifPeopleSet(isAllowed), [isAllowed]);

  const activate = async () => {
    if (!(await openAppSettings())) return;
    await pushes.syncPermission();
    // A browser doesn't ask again once the user has refused.
    if (!store.getState().generalReducer.notifPermissionAllowed) showToast(BLOCKED, 'error');
  };
  const closeAll = async () => {
    await pushes.closeAll();
    setAsking(false);
  };

  return (
    <Page wide>
      <PermissionCard isAllowed={isAllowed} onActivate={activate} />
      <Card style={styles.card}>
        <View style={styles.signal}>
          <SwitchRow
            isHeading
            label={TITLE}
            isOn={pushes.isOn}
            disabled={!isAllowed || isFailed}
            onChange={(isOn) => (isOn ? pushes.switchOn() : setAsking(true))}
            placeholder={isBusy && <PushSettingLoading isSwitch />}
          />
          {!isFailed && <SvgImage fullUri={signal?.file_image_test_notification} {...styles.example} />}
          <Label color="textGrey">
            Informasi potensi pergerakan harga dengan level take profit dan level stop loss untuk memudahkan
            Anda membuat trade plan
          </Label>
        </View>
        {isBusy || isFailed ? (
          <View style={styles.footer}>
            {isBusy ? <PushSettingLoading /> : <NotLoaded onRetry={pushes.reload} />}
          </View>
        ) : (
          isAllowed &&
          signal &&
          count > 0 && (
            <Pressable
              role="button"
              onPress={() => chooseSymbols(TITLE, signal, pushes.submitFilter)}
              style={[styles.footer, styles.products]}
            >
              <Label medium color="dark1">{`${count} Produk`}</Label>
              <Icon name="chevron-right" size={18} color={theme.textGrey} />
            </Pressable>
          )
        )}
      </Card>
      <DisableSignalBottomSheet
        visible={isAsking}
        submitting={pushes.isSaving}
        closeModal={() => setAsking(false)}
        closeAll={closeAll}
      />
    </Page>
  );
};

interface DisableSignalProps {
  visible: boolean;
  submitting: boolean;
  closeModal: () => void;
  closeAll: () => void;
}

const DisableSignalBottomSheet = ({ visible, submitting, closeModal, closeAll }: DisableSignalProps) => (
  <Sheet visible={visible} title={TITLE} onClose={closeModal}>
    <Message
      picture={{ name: 'pushOff', height: 120 }}
      title="Apakah Anda yakin ingin menonaktifkan notifikasi Signal?"
      text="Anda akan ketinggalan banyak peluang trading terkini jika push notifikasi dinonaktifkan."
    >
      <ButtonRow>
        <VariantButton noGradient label="Tidak" onPress={closeModal} />
        <Button label="Ya" isSubmitting={submitting} onPress={closeAll} />
      </ButtonRow>
    </Message>
  </Sheet>
);

const useStyles = createUseStyles(({ wp }) => ({
  card: { alignSelf: 'center', marginTop: wp(16) },
  signal: { gap: wp(12), padding: wp(16) },
  example: { width: wp(288), height: wp(120) },
  footer: {
    minHeight: wp(48),
    justifyContent: 'center',
    paddingHorizontal: wp(16),
    borderTopWidth: 1,
    borderTopColor: theme.lineOuter,
  },
  products: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));

export default PushnotifScreen;
