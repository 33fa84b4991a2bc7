import { StyleSheet } from 'react-native';
import { useLiveText } from '@/platform/announce';
import { DONE } from '@/pure/replies';
import { useSubmit } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { removeToastController } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { Page } from '@/ui/page/Page';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { Intro } from '../parts/Intro';
import { showFailure } from '../showFailure';

const SIGN_UP = {
  title: 'Nomor Ponsel Anda Berhasil Diverifikasi',
  text: 'Sekarang Anda dapat langsung mulai trading menggunakan Akun Demo.',
};
const BANK_ACCOUNT = {
  title: 'Rekening Bank Baru Telah Didaftarkan',
  text: 'Penambahan rekening bank baru Anda sedang kami proses dan akan selesai maksimal dalam 1 hari kerja.',
};

/** Shown after a correct OTP. Its button completes the flow and is the only way out. */
const VerifySuccess = () => {
  const { otpMode = 'registration', submitCallback = pop } = useParams<'verifySuccess'>();
  const { title, text } = otpMode === 'registration' ? SIGN_UP : BANK_ACCOUNT;
  const [finish, isSubmitting] = useSubmit(
    async () => {
      removeToastController();
      await submitCallback();
      return DONE;
    },
    { onError: showFailure, skipOnlineCheck: true },
  );
  useBackPress(true, () => {});
  useLiveText(title);
  return (
    <Page>
      <Intro picture="codeRight" title={title}>
        {text}
      </Intro>
      <Button label="Selesai" noGradient style={styles.flat} isSubmitting={isSubmitting} onPress={finish} />
    </Page>
  );
};

export default VerifySuccess;

const styles = StyleSheet.create({ flat: { backgroundColor: theme.mainColor } });
