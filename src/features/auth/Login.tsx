import { useEffect } from 'react';
import { View } from 'react-native';
import { ADJUST_EVT } from '@/config/settings';
import { DONE } from '@/pure/replies';
import { adjustEvent, trackMixpanelPage } from '@/services/analytics';
import { useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { userAuthorize } from '@/services/session';
import { useAppSelector } from '@/store';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Logo } from '@/ui/images/Logo';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { AuthPage } from './parts/AuthPage';
import { Horizon } from './parts/Horizon';
import { InputText1, PasswordField } from './parts/InputText1';

const signIn = async (username: string, password: string) => {
  if ((await userAuthorize({ mode: 'email', username, password })) === 'done') adjustEvent(ADJUST_EVT.login);
  return DONE;
};

const Login = () => {
  const styles = useStyles();
  const { rememberEmailUser } = useAppSelector(
    ({ authorizationReducer }) => authorizationReducer.userLoginData,
  );
  const [send, isSubmitting] = useSubmit(signIn);
  const form = useForm({
    initial: { email: rememberEmailUser, password: '' },
    onSubmit: ({ email, password }) => void send(email.trim().toLowerCase(), password),
  });
  useEffect(() => trackMixpanelPage('Login'), []);

  return (
    <AuthPage>
      <Horizon />
      <View style={styles.head}>
        <Logo width={104} />
        <Label role="heading" bold size={20} color="white">
          {translate('login')}
        </Label>
      </View>
      <View role="form">
        <InputText1
          {...form.text('email')}
          label={translate('email')}
          inputMode="email"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="username"
          enterKeyHint="next"
        />
        <PasswordField {...form.text('password')} label={translate('password')} enterKeyHint="go" />
        <Button
          testID="btn_login"
          label={translate('loginBtn')}
          isSubmitting={isSubmitting}
          onPress={form.submit}
          rootStyle={styles.button}
        />
      </View>
      <View style={styles.links}>
        <TextButton
          testID="forgot_password"
          label={translate('forgot_password')}
          onPress={() => navigate('forgotPassword')}
        />
        <Pressable role="link" testID="register_here" hitSlop={12} onPress={() => navigate('Register')}>
          <Label center color="tabTextColor">
            {'Atau '}
            <Label bold color="mainColor">
              {translate('register_here')}
            </Label>
            {` ${translate('dont_have_account')}`}
          </Label>
        </Pressable>
      </View>
    </AuthPage>
  );
};

export default Login;

const useStyles = createUseStyles(({ wp }) => ({
  head: { alignItems: 'center', gap: wp(20), marginBottom: wp(28) },
  button: { marginTop: wp(10) },
  links: { alignItems: 'center', gap: wp(28), marginTop: wp(24) },
}));
