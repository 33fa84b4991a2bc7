import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';
import { DONE } from '@/pure/replies';
import { seal } from '@/pure/sealed';
import { useSubmit } from '@/services/hooks';
import { navigate, push, useParams } from '@/services/navigation';
import { redirectTarget, sessionScope } from '@/services/session';
import { useAppSelector } from '@/store';
import { removeToastController } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { theme } from '@/ui/theme';
import { useHeader } from '@/ui/page/useHeader';
import { AuthPage } from '../parts/AuthPage';
import { checkSecret } from '../parts/changeSecret';
import { pinFlowParams } from '../parts/pinFlowParams';
import { PasswordField } from '../parts/InputText1';
import { trackRecovery } from '../parts/trackRecovery';
import { showFailure } from '../showFailure';

/** Asks for the password instead of the PIN: before a new PIN is set, or for the step that needed the PIN. */
const ForgotPin = () => {
  const styles = useStyles();
  const { credentialMode = 'REQUEST_FORGOT_PASSWORD', ...params } = useParams<'forgotPin'>();
  const { functionCallback, navigationCallback, origin } = params;
  const isRecovery = credentialMode === 'REQUEST_FORGOT_PASSWORD';
  const email = useAppSelector(
    ({ authorizationReducer }) => authorizationReducer.userLoginData.rememberEmailUser,
  );
  const field = useRef<TextInput>(null);
  const [password, setPassword] = useState('');
  const [isWrong, setWrong] = useState(false);
  useHeader({ title: isRecovery ? 'Lupa PIN' : 'Masukan Password' });

  const track = useEffectEvent(() => {
    if (isRecovery) trackRecovery('Forgot PIN', origin);
  });
  useEffect(() => track(), []);

  const recoverPassword = () =>
    email ? navigate('forgotPasswordPin', { origin }) : navigate('forgotPassword');

  const checkPassword = async () => (await checkSecret({ password })) && DONE;
  const makeNewPin = () =>
    push('pinRegistration', {
      ...pinFlowParams(params),
      mode: 'CREATE_FORGOT_PIN',
      secrets: seal({ password }),
    });
  const goOn = async () => {
    const session = sessionScope.current();
    await functionCallback?.({ password });
    if (session.isOver()) return undefined;
    navigationCallback?.();
    return DONE;
  };
  const onError = (failure: unknown, isHere: boolean) => {
    setWrong(true);
    field.current?.focus();
    showFailure(failure);
    if (isHere && redirectTarget(failure) === 'FORGOT_PASSWORD_PAGE') recoverPassword();
  };
  const [submit, isSubmitting] = useSubmit(
    () => {
      removeToastController();
      return isRecovery ? checkPassword() : goOn();
    },
    // The user mustn't go back to a form whose request is under way.
    { onError, loader: !isRecovery, onDone: () => isRecovery && makeNewPin() },
  );

  return (
    <AuthPage>
      <View role="form">
        <PasswordField
          ref={field}
          testID="inp_pin_fill_password"
          label={isRecovery ? 'Masukkan Password sebelum membuat PIN baru' : 'Masukkan Password Anda'}
          value={password}
          onChangeText={(text) => {
            setPassword(text);
            if (text) setWrong(false);
          }}
          textStyle={isWrong && { color: theme.rejected }}
          autoFocus
          enterKeyHint="go"
          onSubmitEditing={submit}
        />
        <Button
          testID={credentialMode === 'LOGIN' ? 'btn_pin_login' : 'btn_pin_forgot_password'}
          label={credentialMode === 'LOGIN' ? 'Masuk' : 'Kirim'}
          isSubmitting={isSubmitting}
          onPress={() => {
            Keyboard.dismiss();
            submit();
          }}
        />
      </View>
      <View style={styles.link}>
        <TextButton testID="btn_forgot_password" label="Lupa Password?" onPress={recoverPassword} />
      </View>
    </AuthPage>
  );
};

export default ForgotPin;

const useStyles = createUseStyles(({ wp }) => ({ link: { alignItems: 'center', marginTop: wp(24) } }));
