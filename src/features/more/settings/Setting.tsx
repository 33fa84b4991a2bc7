import { useEffect, useState } from 'react';
import { isYes } from '@/pure/forms';
import { ANALYTIC, trackEvent } from '@/services/analytics';
import { getStatusToken } from '@/services/api/auth';
import { useInFront, useOnFocus } from '@/services/hooks';
import { navigate, pop, push } from '@/services/navigation';
import { syncNotifPermission } from '@/services/push';
import { useSensor } from '@/services/session';
import { tryLoad } from '@/services/request/tryLoad';
import { store, useAppSelector } from '@/store';
import {
  markOpenVideoAgreeBottomSheet,
  openVideoConfirmBottomSheet,
  resetViewSignupVideo,
  setCurrentSettings,
  setFirstTutor,
} from '@/store/general';
import { openPinDialog, showToast } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { clearCompletedTutorial } from '@/store/session';
import { translate } from '@/texts';
import { TextButton } from '@/ui/buttons/TextButton';
import { Switch } from '@/ui/fields/Switch';
import { Page } from '@/ui/page/Page';
import { ActivityLogFilter } from '../parts/ActivityLogFilter';
import { MenuCard } from '../parts/MenuItem';
import { ConsentRow } from './ConsentRow';
import { WhatsAppRow } from './WhatsAppRow';

const resetAppTour = () => {
  store.dispatch(clearCompletedTutorial());
  store.dispatch(resetViewSignupVideo());
  store.dispatch(setFirstTutor(false));
  showToast('Tur Aplikasi Berhasil Setel Ulang');
  store.dispatch(markOpenVideoAgreeBottomSheet());
  const redirectVideoLogic = () => push('signupVideoScreen', { skipLogic: () => pop() });
  store.dispatch(openVideoConfirmBottomSheet({ redirectVideoLogic }));
  trackEvent(ANALYTIC.resetTour);
};

const handleCredential = (isOn: boolean) => {
  if (isOn) openPinDialog({ type: 'setting' });
  else store.dispatch(setCurrentSettings({ touch_id_auth: false }));
};

const Setting = () => {
  const isPushAllowed = useAppSelector(({ generalReducer }) => generalReducer.notifPermissionAllowed);
  const usesBiometrics = useAppSelector(({ generalReducer }) => generalReducer.currentSettings.touch_id_auth);
  const isPartner = useAppSelector((state) => userSelector(state).referral?.process_status === 'active');
  const sensor = useSensor();
  const [hasPin, setHasPin] = useState(false);
  const [isLogFilterOpen, setLogFilterOpen] = useState(false);

  // The user may come back from the system's settings.
  const isInFront = useInFront();
  useEffect(() => {
    if (isInFront) void syncNotifPermission();
  }, [isInFront]);

  useOnFocus(
    () =>
      void tryLoad(getStatusToken, ({ is_force_set_pin, is_founded_account }) => {
        if (is_force_set_pin === false && (isYes(is_founded_account) || isPartner)) setHasPin(true);
      }),
  );

  const isFace = sensor === 'FaceID';
  const biometrics = isFace ? 'Autentikasi Face ID' : 'Autentikasi Fingerprint';
  return (
    <Page>
      <MenuCard
        icon="bell"
        title="Notifikasi Push"
        hasWarning={!isPushAllowed}
        onPress={() => navigate('pushNotifscreen')}
      />
      <WhatsAppRow />
      {hasPin && (
        <MenuCard
          testID="btn_change_pin"
          icon="key-round"
          title="Ubah PIN"
          onPress={() => navigate('pinRegistration', { mode: 'CHANGE_PIN' })}
        />
      )}
      <ConsentRow />
      {hasPin && !!sensor && (
        <MenuCard icon={isFace ? 'scan-face' : 'fingerprint-pattern'} title={biometrics}>
          <Switch
            name={biometrics}
            value={usesBiometrics}
            forceValue={usesBiometrics}
            setValue={handleCredential}
          />
        </MenuCard>
      )}
      <MenuCard icon="file-text" title="Activity Log" description="Download jurnal aktivitas akun Anda">
        <TextButton label="Download" onPress={() => setLogFilterOpen(true)} />
      </MenuCard>
      <MenuCard
        icon="rotate-ccw"
        title={translate('resetAppTour')}
        description="Klik tombol Reset untuk mengulang seluruh Tur Aplikasi dari awal."
      >
        <TextButton label="Reset" onPress={resetAppTour} />
      </MenuCard>
      {isLogFilterOpen && <ActivityLogFilter onDismiss={() => setLogFilterOpen(false)} />}
    </Page>
  );
};

export default Setting;
