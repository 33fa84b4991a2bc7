import { useState } from 'react';
import { phoneTrimmer } from '@/pure/masks';
import { alertError } from '@/store/overlays';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { OtpNumber } from '@/ui/fields/OtpNumber';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { Intro } from '../parts/Intro';
import { ResendButton } from '../parts/ResendButton';

export const alertWrongCode = () => alertError('Kode Otp Salah.');

interface SentCodePageProps {
  phone?: string;
  buttonLabel: string;
  isSubmitting: boolean;
  /** Called with the complete code. */
  onSubmit: (code: string) => unknown;
  /** The resend cooldown. */
  seconds: number;
  onResend: () => void;
}

/** An OTP page without a choice of channel, for a code that the server has sent already. */
export const SentCodePage = ({
  phone = '',
  buttonLabel,
  isSubmitting,
  onSubmit,
  seconds,
  onResend,
}: SentCodePageProps) => {
  const styles = useStyles();
  const [code, setCode] = useState('');
  const submit = () => (code.length < 6 ? alertWrongCode() : void onSubmit(code));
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
        label={buttonLabel}
        isSubmitting={isSubmitting}
        onPress={submit}
        rootStyle={styles.button}
      />
      <ResendButton testID="btn_resend" seconds={seconds} onPress={onResend} />
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  label: { marginBottom: wp(12) },
  button: { marginTop: wp(28), marginBottom: wp(12) },
}));
