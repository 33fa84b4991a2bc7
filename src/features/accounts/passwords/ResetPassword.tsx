import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SecretField } from '@/features/auth/shared/SecretField';
import { usePasswordCheck } from '@/features/auth/shared/usePasswordCheck';
import { trackMixpanelPage } from '@/services/analytics';
import { mt4Password } from '@/services/api/accounts';
import { useSubmit } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { translate } from '@/texts';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';

const MIN_LENGTH = 8;

export const ResetMT4 = () => {
  useEffect(() => trackMixpanelPage('Other Account List Change Mt4 Password'), []);
  return <ResetPassword version={4} />;
};

export const ResetMT5 = () => <ResetPassword version={5} />;

/** A new password for the trading platform. */
const ResetPassword = ({ version }: { version: 4 | 5 }) => {
  const styles = useStyles();
  const { account, type } = useParams<'ResetPasswordMt4'>();
  const [broken, setBroken] = useState<string[]>();
  const [send, isSubmitting] = useSubmit(mt4Password, {
    skipOnlineCheck: true,
    successText: 'Berhasil Mengubah Password',
    onDone: () => pop(),
  });
  const form = useForm({
    initial: { password: '', repeated: '' },
    onSubmit: ({ password, repeated }) => {
      if (!account || broken?.length) return;
      if (!password || !repeated) showToast('Password harus diisi', 'error');
      else if (password.length < MIN_LENGTH) showToast('Password minimal 8 karakter', 'error');
      else if (password !== repeated) showToast('Password Tidak Sama', 'error');
      else void send({ new_password: password, account, type: type === 'Demo' ? 'demo' : 'live' });
    },
  });
  usePasswordCheck(form.values.password, setBroken);
  const isReady = !!account && !broken?.length && Object.values(form.values).every(Boolean);

  return (
    <Page
      bar={
        <SubmitButton
          label="Ubah Password"
          isReady={isReady}
          isSubmitting={isSubmitting}
          onPress={form.submit}
        />
      }
    >
      <Label size={13} style={styles.intro}>
        {`Buat password MT${version} baru untuk No. Akun `}
        <Label bold size={13} color="mainColor">
          {account}
        </Label>
      </Label>
      <View role="form">
        <SecretField
          label={translate(`Newmt${version}password`)}
          placeholder={translate(`Newmt${version}passwordPlaceholder`)}
          {...form.text('password')}
          error={broken}
        />
        <SecretField
          label={translate(`Retypemt${version}password`)}
          placeholder={translate(`Retypemt${version}passwordPlaceholder`)}
          {...form.text('repeated')}
        />
      </View>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ intro: { marginTop: wp(20) } }));
