import { useState } from 'react';
import { View } from 'react-native';
import { isDone } from '@/pure/replies';
import { seal, unseal } from '@/pure/sealed';
import { checkForgotPasswordKeyCode, forgotPasswordDataVerify } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import type { NewPassword } from '@/services/navigation/params';
import { InputText2 } from '@/ui/fields/InputText2';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { SecretField } from '../shared/SecretField';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { usePasswordCheck } from '../shared/usePasswordCheck';

/** Has the server check the key code and the passwords. The reply's `data` is what the OTP page needs. */
const verifyReset = async (fields: NewPassword, phone_number?: string) => {
  const { key_code } = fields;
  // A reset link passes the phone number along, after its key code has been checked.
  if (phone_number === undefined) {
    const check = await checkForgotPasswordKeyCode({ key_code });
    if (!isDone(check)) return check;
    phone_number = check.data?.phone_number;
  }
  const reply = await forgotPasswordDataVerify(fields);
  return reply && { ...reply, data: { phone_number, secrets: seal(fields) } };
};

/** Asks for the key code from the reset mail, and for a new password. */
const ForgotPasswordConfirmation = () => {
  const styles = useStyles();
  const { secrets, phone_number } = useParams<'forgotPasswordConfirmation'>();
  const [broken, setBroken] = useState<string[]>();
  const [send, isSubmitting] = useSubmit(verifyReset, {
    onDone: ({ data }) => navigate('NewOtp', { otpMode: 'resetPassword', ...data }),
  });
  const form = useForm({
    initial: { key_code: unseal(secrets)?.key_code ?? '', new_password: '', new_password_confirm: '' },
    onSubmit: (fields) => void (isReady(fields, broken) && send(fields, phone_number)),
  });
  usePasswordCheck(form.values.new_password, setBroken);

  return (
    <Page
      bar={
        <SubmitButton
          testID="btn_submit"
          label="Reset Password"
          isReady={isReady(form.values, broken)}
          isSubmitting={isSubmitting}
          onPress={form.submit}
        />
      }
    >
      <View role="form">
        <InputText2 isRequired label="Keycode" {...form.text('key_code')} testID="inp_keycode" />
        <Label color="textGrey" style={styles.hint}>
          Temukan Key Code di email Anda atau klik link reset password dari email Anda
        </Label>
        <SecretField label="Password Baru" {...form.text('new_password')} error={broken} />
        <SecretField
          label="Ketik Ulang Password Baru"
          {...form.text('new_password_confirm')}
          testID="inp_retype_new_password"
        />
      </View>
    </Page>
  );
};

export default ForgotPasswordConfirmation;

const isReady = (fields: NewPassword, broken?: string[]) => !broken && Object.values(fields).every(Boolean);

const useStyles = createUseStyles(({ wp }) => ({ hint: { marginTop: wp(6) } }));
