import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { phoneOnly } from '@/pure/texts';
import { trackMixpanelPage } from '@/services/analytics';
import { checkNewPassword } from '@/services/api/auth';
import { useDidUpdateEffect, useLoad, useSubmit } from '@/services/hooks';
import { navigate, reset } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { alertError } from '@/store/overlays';
import { activeSalesCodeSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { InputText2 } from '@/ui/fields/InputText2';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { TextLink } from '@/ui/buttons/TextLink';
import { SecretField } from '../shared/SecretField';
import { usePasswordCheck } from '../shared/usePasswordCheck';
import { Consent } from './Consent';
import { validateSignUp, EMPTY_FORM, showRefusal, signUp } from './signUp';

/** Opens a demo account for someone who has none yet. */
const Register = () => {
  const styles = useStyles();
  const salesCode = useAppSelector(activeSalesCodeSelector);
  const [isAgreed, setAgreed] = useState(false);
  const [broken, setBroken] = useState<string[]>();
  const rules = useLoad(checkNewPassword, EMPTY).data?.errors;

  const [send, isSubmitting] = useSubmit(signUp, {
    onDone: ({ data }) => navigate('NewOtp', { otpMode: 'registration', ...data }),
    onRefused: showRefusal,
  });
  const form = useForm({
    initial: { ...EMPTY_FORM, alias: salesCode?.alias ?? '' },
    check: (values) => ({
      ...validateSignUp(values),
      password: !!(values.password ? broken : rules?.length) && 'passwordRequired',
    }),
    onSubmit: (values) => void (isAgreed ? send(values) : askForConsent()),
  });
  usePasswordCheck(form.values.password, setBroken);
  useDidUpdateEffect(() => form.set({ alias: salesCode?.alias ?? '' }), [salesCode]);

  useEffect(() => {
    trackMixpanelPage('Register Demo');
  }, []);

  const isPasswordWrong = broken || form.errorOf('password');
  return (
    <Page>
      <View role="form">
        <InputText2
          isRequired
          label="Nama"
          placeholder="Nama..."
          autoComplete="name"
          {...form.text('name')}
        />
        <InputText2
          isRequired
          label="Email"
          placeholder="Email..."
          inputMode="email"
          autoCapitalize="none"
          autoComplete="email"
          {...form.text('email')}
        />
        <SecretField
          label="Password"
          placeholder="Tulis Password..."
          {...form.text('password')}
          error={isPasswordWrong ? (rules ?? broken) : ''}
        />
        <SecretField
          label="Ketik Ulang Password"
          placeholder="Ketik Ulang Password..."
          {...form.text('confirm_password')}
        />
        <InputText2
          label="Kode Referral"
          placeholder="Kode Sales / Referral (jika ada)..."
          autoComplete="off"
          disabled={!!salesCode?.alias}
          {...form.text('alias')}
          testID="inp_code_referral"
        />
        <InputText2
          isRequired
          label="No. Handphone"
          placeholder="No. Handphone..."
          inputMode="tel"
          autoComplete="tel"
          {...form.text('phone', phoneOnly)}
        />
        <Consent isGiven={isAgreed} onChange={setAgreed} />
        <Button
          testID="btn_register"
          label={translate('buka_akun_live')}
          isSubmitting={isSubmitting}
          isLoadingButton={isSubmitting}
          onPress={form.submit}
        />
      </View>
      <Label center style={styles.login}>
        {translate('already-account')}{' '}
        <TextLink onPress={() => reset('Login')}>{translate('enter')}</TextLink>
      </Label>
    </Page>
  );
};

export default Register;

/** An empty password breaks every rule, so the server lists them all. */
const EMPTY = { password: '' };

const askForConsent = () => alertError('Sebelum lanjut, Anda perlu menyetujui syarat dan ketentuan QIVA');

const useStyles = createUseStyles(({ wp }) => ({ login: { marginTop: wp(14) } }));
