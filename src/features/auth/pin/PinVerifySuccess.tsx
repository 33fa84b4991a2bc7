import { useEffect, useEffectEvent } from 'react';
import type { PinMode } from '@/config/constants';
import { DONE } from '@/pure/replies';
import { trackMixpanelPage } from '@/services/analytics';
import { useSubmit } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import type { PinFlow } from '@/services/navigation/params';
import { getPinFromLocal, getSensor, sessionScope, userAuthorize } from '@/services/session';
import { behindLoader, openPinDialog, showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { useBackPress } from '@/ui/page/useBackPress';
import { Outcome } from '../parts/Outcome';
import { trackRecovery } from '../parts/trackRecovery';
import { showFailure } from '../showFailure';

/** Tells the user that the new PIN is set, then resumes the step that needed it. */
const PinVerifySuccess = () => {
  const { mode = 'REGISTRATION', sendMode, ...flow } = useParams<'pinVerifySuccess'>();
  const isNew = mode === 'REGISTRATION' || mode === 'FORCE_UPDATE_PIN';
  const finish = (): Promise<unknown> =>
    mode === 'REGISTRATION' ? userAuthorize({ mode: 'redirect' }) : resumeFlow(mode, flow);

  const [leave] = useSubmit(
    async () => {
      if (await getSensor()) openPinDialog({ finish });
      else await behindLoader(finish);
      return DONE;
    },
    { onError: showFailure, skipOnlineCheck: true },
  );
  // The PIN is already set, so the back button continues too.
  useBackPress(true, leave);

  const track = useEffectEvent(() => {
    if (mode === 'REGISTRATION') trackMixpanelPage('Login PIN Create Success');
    if (mode === 'CHANGE_PIN') trackMixpanelPage('Other Change PIN Success');
    if (mode === 'FORCE_UPDATE_PIN') trackMixpanelPage(`${flow.origin} Create PIN Success`);
    if (sendMode) trackRecovery(`Forgot PIN OTP Verification Via ${CHANNELS[sendMode]} Success`, flow.origin);
  });
  useEffect(() => track(), []);

  return (
    <Outcome
      picture="pinSet"
      title={isNew ? 'PIN Anda Berhasil Dibuat' : 'PIN Anda Berhasil Diubah'}
      text="Gunakan PIN baru Anda setiap kali membuka Aplikasi QIVA dan melakukan Tarik Dana atau Overbook."
    >
      <Button testID="btn_pin_verify_done" label="Selesai" onPress={leave} />
    </Outcome>
  );
};

export default PinVerifySuccess;

/** Runs the step that waited for the PIN, then opens its page. Returns false when the step failed. */
const resumeFlow = async (
  mode: PinMode,
  { functionCallback, pinSetCallback, navigationCallback }: PinFlow,
) => {
  const session = sessionScope.current();
  let isAccepted = true;
  try {
    if (pinSetCallback) await pinSetCallback();
    else if (functionCallback) await functionCallback({ pin: await getPinFromLocal() });
    if (mode === 'CHANGE_PIN') showToast('Berhasil Mengubah Pin');
    if (mode === 'FORGOT_PIN_REQUEST') showToast('Berhasil Update Pin');
  } catch (failure) {
    showFailure(failure);
    isAccepted = false;
  }
  if (!session.isOver()) navigationCallback?.();
  return isAccepted;
};

const CHANNELS = { sms: 'SMS', whatsapp: 'Whatsapp' };
