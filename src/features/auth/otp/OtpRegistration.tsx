import { useState } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { phoneTrimmer } from '@/pure/masks';
import { resendOtp, verifyOtp } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { showFailure } from '@/services/session';
import { useAppSelector } from '@/store';
import { openAlert, openSuccessAlert, showToast } from '@/store/overlays';
import { temporaryUserSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { OtpNumber } from '@/ui/fields/OtpNumber';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/Page';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { Intro } from '../parts/Intro';
import { ResendButton } from '../parts/ResendButton';
import { useCountdown } from '../parts/useCountdown';
import { applicant, enter } from './flows/signUp';

const alertWrongCode = () => openAlert({ type: 'ERROR_ALERT', description: 'Kode Otp Salah.' });

/** Takes the one-time code that went out with the registration itself. */
const OtpRegistration = () => {
  const styles = useStyles();
  const params = useParams<'otpRegistration'>();
  const { phone } = useAppSelector(temporaryUserSelector);
  const [code, setCode] = useState('');
  const [seconds] = useCountdown(params.registerData?.resend_waiting_time);

  const [check, isSubmitting] = useSubmit((otp_key: string) => verifyOtp({ ...applicant(), otp_key }), {
    onDone: () => {
      trackMixpanelPage('Otp Verification');
      showToast('Registrasi Sukses');
      enter(params).catch(showFailure);
    },
    onRefused: alertWrongCode,
  });
  const [resend] = useSubmit(() => resendOtp(applicant()), {
    loader: true,
    onDone: () => openSuccessAlert('OTP Sent.'),
  });
  const submit = () => (code.length < 6 ? alertWrongCode() : void check(code));

  return (
    <Page>
      <Intro picture="code" title={translate('phone-verification').toUpperCase()}>
        {translate('phone-verification-caption', { parsedNumber: phoneTrimmer(phone) })}
      </Intro>
      <Label medium center style={styles.label}>
        {translate('input-otp')}
      </Label>
      <OtpNumber autoFocus onOtpChanged={setCode} onSubmitEditing={submit} />
      <Button
        testID="btn_submit"
        label={translate('submit')}
        isSubmitting={isSubmitting}
        onPress={submit}
        rootStyle={styles.button}
      />
      <ResendButton testID="btn_resend" seconds={seconds} onPress={resend} />
    </Page>
  );
};

export default OtpRegistration;

const useStyles = createUseStyles(() => ({
  label: { marginBottom: wp(12) },
  button: { marginTop: wp(28), marginBottom: wp(12) },
}));
