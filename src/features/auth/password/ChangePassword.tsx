import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { firstError, refusalText } from '@/pure/replies';
import { submitChangePassword } from '@/services/api/auth';
import { useSubmit } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { credentialExistingChecker, setCredentials } from '@/services/session';
import { store, useAppSelector } from '@/store';
import { alertError } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { useHeader } from '@/ui/page/useHeader';
import { checkSecret, createSecretChange } from '../parts/changeSecret';
import { SecretField } from '../shared/SecretField';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { usePasswordCheck } from '../shared/usePasswordCheck';

const EMPTY = { old_password: '', new_password: '', confirm_password: '' };

const replacePassword = createSecretChange(
  (old_password, new_password) =>
    submitChangePassword({ old_password, new_password, confirm_password: new_password }),
  (password) => checkSecret({ password }),
);

/** The server changes the password first. The change stands even if updating the saved credentials fails. */
const changePassword = async (values: typeof EMPTY) => {
  const reply = await replacePassword(values.old_password, values.new_password);
  if (!reply) return undefined;
  const { username = userSelector(store.getState()).personal_info?.email ?? '' } =
    (await credentialExistingChecker()) ?? {};
  await setCredentials({ username, password: values.new_password }, true);
  return reply;
};

const ChangePassword = () => {
  /** Continues the sign-in that required a new password. */
  const { authCallback } = useParams<'ChangePassword'>();
  const email = useAppSelector(userSelector).personal_info?.email;
  const [broken, setBroken] = useState<string[]>();
  const [oldRefused, setOldRefused] = useState('');

  const [send, isSubmitting] = useSubmit(changePassword, {
    // Only this page continues the sign-in, so it must not be left meanwhile.
    loader: !!authCallback,
    successText: 'Password berhasil diubah.',
    onDone: () => (authCallback ? authCallback() : pop()),
    onRefused: (description, reply) => {
      if (firstError(reply)?.internal_code === 'invalid_old_password') setOldRefused(description);
      else alertError(refusalText(reply));
    },
  });
  const form = useForm({
    initial: EMPTY,
    check: ({ old_password, new_password, confirm_password }) => ({
      old_password: !old_password && 'passwordRequired',
      new_password: (!new_password || !!broken) && 'passwordRequired',
      confirm_password: !confirm_password
        ? 'confirmPasswordRequired'
        : confirm_password !== new_password && 'passwordNotSame',
    }),
    onSubmit: send,
  });
  const isFilled = Object.values(form.values).every(Boolean);
  usePasswordCheck(form.values.new_password, setBroken);
  useHeader(authCallback ? NO_WAY_BACK : NOTHING);

  return (
    <Page
      bar={
        <SubmitButton
          testID="btn_submit"
          label="Ubah Password"
          isReady={isFilled && !broken}
          isSubmitting={isSubmitting}
          onPress={form.submit}
        />
      }
    >
      <View role="form">
        {/* Tells a password manager whose password changes. */}
        <TextInput aria-hidden readOnly value={email} autoComplete="username" style={{ display: 'none' }} />
        <SecretField
          label={translate('current_password')}
          autoComplete="current-password"
          {...form.text('old_password')}
          error={oldRefused}
        />
        <SecretField label={translate('new_password')} {...form.text('new_password')} error={broken} />
        <SecretField label={translate('retype_new_password')} {...form.text('confirm_password')} />
      </View>
    </Page>
  );
};

export default ChangePassword;

const NO_WAY_BACK = { backShow: false };
const NOTHING = {};
