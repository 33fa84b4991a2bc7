import { useState } from 'react';
import { View } from 'react-native';
import { openMailApp } from '@/platform/linking/mailApp';
import { sendVerification } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { Intro } from './parts/Intro';
import { ResendButton } from './parts/ResendButton';
import { useCountdown } from './parts/useCountdown';

const RESEND_COOLDOWN_S = 59;

/** Sends the verification e-mail that a live-account application requires. */
const Verification = () => {
  const styles = useStyles();
  const { email = '' } = useAppSelector(userSelector).personal_info ?? {};
  const [isSent, setSent] = useState(false);
  const [seconds, startCountdown] = useCountdown();
  const [ask, isSubmitting] = useSubmit(sendVerification, {
    onDone: () => {
      setSent(true);
      startCountdown(RESEND_COOLDOWN_S);
    },
  });
  const send = () => void ask({ email });

  if (!isSent)
    return (
      <Page>
        <Intro picture="mailToSend" title="Verifikasi email Anda sekarang">
          Kami akan mengirimkan link verifikasi ke email Anda yang terdaftar di QIVA.
        </Intro>
        <Label bold center size={14} color="dark1" style={styles.address}>
          {email}
        </Label>
        <Button label="Kirim Email Verifikasi" isSubmitting={isSubmitting} onPress={send} />
      </Page>
    );
  return (
    <Page>
      <Intro picture="mailSent" title="Email verifikasi telah dikirim">
        Silakan cek email Anda dan klik tombol verifikasi untuk menyelesaikan proses verifikasi.
      </Intro>
      <View style={styles.buttons}>
        <Button label="Buka Email Anda" onPress={openMailApp} />
        <ResendButton seconds={seconds} isSubmitting={isSubmitting} onPress={send} />
      </View>
      <View style={styles.help}>
        <Label center>Tidak menerima link verifikasi?</Label>
        <TextButton label="Kunjungi support center QIVA" onPress={() => navigate('Help', { link: '' })} />
      </View>
    </Page>
  );
};

export default Verification;

const useStyles = createUseStyles(({ wp }) => ({
  address: { marginBottom: wp(24) },
  buttons: { gap: wp(12) },
  help: { alignItems: 'center', gap: wp(4), marginTop: wp(28) },
}));
