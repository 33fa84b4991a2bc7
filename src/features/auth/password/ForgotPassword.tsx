import { useEffect } from 'react';
import { View } from 'react-native';
import { trackMixpanelPage } from '@/services/analytics';
import { submitForgotPassword } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { pop } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { InputText2 } from '@/ui/fields/InputText2';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';

/** Requests the password-reset e-mail. */
const ForgotPassword = () => {
  const styles = useStyles();
  const [send, isSubmitting] = useSubmit(submitForgotPassword, {
    onDone: () => pop(),
    onSettled: (outcome) => {
      if (outcome.end === 'done') showToast(outcome.reply.data?.message?.id ?? '', 'success');
    },
  });
  const form = useForm({ initial: { email: '' }, onSubmit: send });
  useEffect(() => {
    trackMixpanelPage('Other Change Password');
  }, []);

  return (
    <Page>
      <View role="form" style={styles.form}>
        <InputText2
          isRequired
          label={translate('email')}
          placeholder={translate('email_address')}
          inputMode="email"
          autoCapitalize="none"
          autoComplete="email"
          {...form.text('email')}
          testID="inp_email_address"
        />
        <Button testID="btn_submit" label="Kirim" isSubmitting={isSubmitting} onPress={form.submit} />
      </View>
    </Page>
  );
};

export default ForgotPassword;

const useStyles = createUseStyles(({ wp }) => ({ form: { alignItems: 'center', gap: wp(24) } }));
