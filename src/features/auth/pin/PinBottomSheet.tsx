import { reportError } from '@/platform/vendors/errorReports';
import { trackMixpanelPage } from '@/services/analytics';
import {
  toSignInFailure,
  handleBiometricPublicKey,
  handleBiometricSignature,
  toErrorReport,
  useSensor,
} from '@/services/session';
import { store, useAppSelector } from '@/store';
import { type CurrentSettings, setCurrentSettings } from '@/store/general';
import { behindLoader, closePinDialog, showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { showFailure } from '../showFailure';

const RETRY_COOLDOWN_S = 60;
const now = () => Math.floor(Date.now() / 1000);

/**
 * Offers biometric sign-in. The step that waits for the answer (`finish`) goes on after a yes or a no. A
 * cancel only closes the sheet, and so does a yes within a minute of a failed attempt.
 */
export const PinBottomSheet = () => {
  const { visible, type, finish } = useAppSelector(({ generalReducer }) => generalReducer.pinBottomSheet);
  const hasFace = useSensor() === 'FaceID';
  const method = hasFace ? 'Face ID' : 'Fingerprint';

  /** Runs the waiting step; false when that fails. If it throws, the sheet stays open for another try. */
  const leaveWith = async (choice: Partial<CurrentSettings>) => {
    store.dispatch(setCurrentSettings(choice));
    try {
      const isDone = await behindLoader(async () => finish?.());
      closePinDialog();
      return isDone !== false;
    } catch (failure) {
      showFailure(failure);
      return false;
    }
  };

  const activate = async () => {
    const { biometric_countdown } = store.getState().generalReducer.currentSettings;
    const left = RETRY_COOLDOWN_S - Math.abs(now() - (biometric_countdown ?? 0));
    if (left > 0) {
      showToast(`Silahkan ulangi setelah ${left} detik lagi`, 'error');
      return closePinDialog();
    }
    try {
      await handleBiometricPublicKey();
      await handleBiometricSignature();
    } catch (failure) {
      return toSignInFailure(failure).type === 'CANCELLED' ? closePinDialog() : giveUp(failure);
    }
    return leaveWith({ touch_id_auth: true });
  };

  const giveUp = async (failure: unknown) => {
    const status = `Registrasi ${method} gagal`;
    const report = toErrorReport(failure);
    trackMixpanelPage('PIN Bottomsheet', { reason: JSON.stringify(report), status }, 'Endpoint Error');
    void reportError(new Error(`${status}: ${JSON.stringify(report)}`));
    // If the step failed as well, the user has been told why, and this toast would cover that.
    if (!(await leaveWith({ touch_id_auth: false, biometric_countdown: now() }))) return;
    showToast(
      `${status}${type === 'setting' ? '.' : ', silakan registrasi ulang di menu Pengaturan.'}`,
      'error',
    );
  };

  return (
    <Sheet visible={visible} name={`Aktifkan ${method}?`} onClose={closePinDialog} lockBackdrop>
      <Message
        picture={{ name: hasFace ? 'face' : 'fingerprint' }}
        title={`Aktifkan ${method}?`}
        text={`Gunakan ${method} untuk akses aplikasi QIVA dengan lebih cepat dan aman.`}
      >
        <Button testID="btn_activate_now" label="Aktifkan Sekarang" onPress={activate} />
        <VariantButton
          noGradient
          testID="btn_activate_later"
          label="Nanti Saja"
          onPress={() => leaveWith({ touch_id_auth: false })}
        />
      </Message>
    </Sheet>
  );
};
