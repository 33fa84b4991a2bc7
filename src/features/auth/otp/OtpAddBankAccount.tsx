import { resendOtpAddBankAccount, verifyOtpAddBankAccount } from '@/services/api/funds';
import { useSubmit } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { openSuccessAlert } from '@/store/overlays';
import { useCountdown } from '../parts/useCountdown';
import { alertWrongCode, SentCodePage } from './SentCodePage';

const RESEND_COOLDOWN_S = 90;

/** The OTP page for a new bank account. The server has sent the code already. */
const OtpAddBankAccount = () => {
  const { dataResponse, phone } = useParams<'OtpAddBankAccount'>();
  const request_id = dataResponse?.detail?.id ?? '';
  const [seconds, startCountdown] = useCountdown(RESEND_COOLDOWN_S);

  const [check, isSubmitting] = useSubmit(
    (otp_code: string) => verifyOtpAddBankAccount({ otp_code, request_id }),
    {
      onRefused: alertWrongCode,
      onDone: ({ error_code }) => {
        if (error_code) return alertWrongCode();
        openSuccessAlert('Tambah Akun Bank Sukses');
        navigate('SuccessAddBankAccount');
      },
    },
  );
  const [resend] = useSubmit(() => resendOtpAddBankAccount({ request_id }), {
    loader: true,
    onDone: ({ data }) => {
      openSuccessAlert('OTP Terkirim.');
      startCountdown(data?.resend_waiting_time ?? RESEND_COOLDOWN_S);
    },
  });

  return (
    <SentCodePage
      phone={phone}
      seconds={seconds}
      isSubmitting={isSubmitting}
      buttonLabel="Verifikasi"
      onSubmit={check}
      onResend={resend}
    />
  );
};

export default OtpAddBankAccount;
