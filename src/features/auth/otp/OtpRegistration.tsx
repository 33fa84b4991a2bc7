import { trackMixpanelPage } from '@/services/analytics';
import { resendOtp, verifyOtp } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { openSuccessAlert, showToast } from '@/store/overlays';
import { temporaryUserSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { useCountdown } from '../parts/useCountdown';
import { showFailure } from '../showFailure';
import { applicant, signInNewAccount } from './flows/signUp';
import { alertWrongCode, SentCodePage } from './SentCodePage';

/** The OTP page of the registration. The server has sent the code already. */
const OtpRegistration = () => {
  const params = useParams<'otpRegistration'>();
  const { phone } = useAppSelector(temporaryUserSelector);
  const [seconds] = useCountdown(params.registerData?.resend_waiting_time);

  const [check, isSubmitting] = useSubmit((otp_key: string) => verifyOtp({ ...applicant(), otp_key }), {
    onDone: () => {
      trackMixpanelPage('Otp Verification');
      showToast('Registrasi Sukses');
      signInNewAccount(params).catch(showFailure);
    },
    onRefused: alertWrongCode,
  });
  const [resend] = useSubmit(() => resendOtp(applicant()), {
    loader: true,
    onDone: () => openSuccessAlert('OTP Sent.'),
  });

  return (
    <SentCodePage
      phone={phone}
      seconds={seconds}
      isSubmitting={isSubmitting}
      buttonLabel={translate('submit')}
      onSubmit={check}
      onResend={resend}
    />
  );
};

export default OtpRegistration;
