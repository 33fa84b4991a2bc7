import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { URL_RESET_MAIL_HELP } from '@/config/settings';
import { toMs } from '@/pure/dates';
import { submitForgotPassword } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { toSignInFailure } from '@/services/session';
import { useAppSelector } from '@/store';
import { removeToastController } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { Outcome } from '../parts/Outcome';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { trackRecovery } from '../parts/trackRecovery';
import { useCountdown } from '../parts/useCountdown';
import { showFailure } from '../showFailure';

const RESEND_COOLDOWN_S = 59;

/** Requests the password-reset e-mail for the address that this device remembers. */
const ForgotPasswordPin = () => {
  const styles = useStyles();
  const { origin } = useParams<'forgotPasswordPin'>();
  const email = useAppSelector(
    ({ authorizationReducer }) => authorizationReducer.userLoginData.rememberEmailUser,
  );
  const [isSent, setSent] = useState(false);
  const [seconds, setSeconds] = useCountdown();
  const track = useEffectEvent((page: string) => trackRecovery(page, origin));
  useEffect(() => track('Forgot PIN Forgot Password'), []);

  const [ask, isSubmitting] = useSubmit(
    () => {
      removeToastController();
      setSeconds(RESEND_COOLDOWN_S);
      return submitForgotPassword({ email });
    },
    {
      onDone: () => {
        if (!isSent) trackRecovery('Forgot PIN Forgot Password Email Sent', origin);
        setSent(true);
      },
      onError: (failure) => {
        showFailure(failure);
        // No cooldown after a network failure.
        if (!toSignInFailure(failure).data) setSeconds(0);
      },
    },
  );
  const label = isSent ? 'Kirim Ulang' : 'Kirim';
  const button = (
    <SubmitButton
      dark
      testID={isSent ? 'btn_resend_email' : 'btn_pin_send_email'}
      label={seconds > 0 ? `${label} ${toMs(seconds)}` : label}
      isReady={seconds === 0}
      isSubmitting={isSubmitting}
      onPress={ask}
    />
  );

  if (!isSent)
    return (
      <Outcome
        picture="mailToSend"
        title="Kirim Email Reset Password"
        text="Klik tombol di bawah untuk mengirimkan permintaan reset password ke email Anda yang terdaftar di QIVA."
      >
        {button}
      </Outcome>
    );

  return (
    <Outcome
      picture="mailSent"
      title="Email Berhasil Terkirim"
      text="Silakan cek email Anda yang terdaftar di QIVA untuk melanjutkan proses reset password."
    >
      {button}
      <View style={styles.help}>
        <Label center color="tabTextColor">
          Tidak menerima email?
        </Label>
        <TextButton
          testID="btn_pin_support_center"
          label="Kunjungi support center QIVA"
          onPress={() => navigate('Help', { link: URL_RESET_MAIL_HELP })}
        />
      </View>
    </Outcome>
  );
};

export default ForgotPasswordPin;

const useStyles = createUseStyles(({ wp }) => ({
  help: { alignItems: 'center', gap: wp(4), marginTop: wp(24) },
}));
