import { openAppSettings } from '@/platform/linking/appSettings';
import { platformName } from '@/platform/device';
import { refusalText } from '@/pure/replies';
import { seal, unseal } from '@/pure/sealed';
import { checkForgotPasswordKeyCode } from '@/services/api/auth';
import {
  getCurrentRoute,
  navigate,
  type ParamsFor,
  type ParamsOf,
  replace,
  reset,
  type RouteName,
} from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { getAccessTokenObj, handleLogout } from '@/services/session';
import { behindLoader, showToast } from '@/store/overlays';
import type { LinkParams } from './parse';
import { isSignedIn } from './waiting';

export const isFocused = (name: RouteName) => getCurrentRoute()?.name === name;

/** False when the sign-out failed. */
export const signOut = async () => !isSignedIn() || handleLogout();

const showLogin = () => {
  if (!isFocused('Login')) reset('Login');
};

const openOverLogin = <Name extends RouteName>(name: Name, ...params: ParamsFor<Name>) => {
  if (isFocused(name)) return;
  showLogin();
  navigate(name, ...params);
};

export const openLogin = () => (isSignedIn() ? handleLogout() : showLogin());

export const openSignUp = async () => {
  const hasSession = isSignedIn() || (await getAccessTokenObj())?.is_founded_account;
  if (!hasSession || (await handleLogout())) navigate('Register');
};

export const openForgotPassword = async () => {
  if (await signOut()) openOverLogin('forgotPassword');
};

/** The key code of the password page in front. */
const shownKeyCode = () => {
  const params = getCurrentRoute()?.params as ParamsOf<'forgotPasswordConfirmation'> | undefined;
  return unseal(params?.secrets)?.key_code;
};

/** The key code of the last mail whose link was followed. */
let latestKeyCode = '';

export const openPasswordReset = async ({ keycode: key_code = '' }: LinkParams) => {
  if (!(await signOut())) return;
  latestKeyCode = key_code;
  const check = await behindLoader(() => settle(() => checkForgotPasswordKeyCode({ key_code })));
  if (key_code !== latestKeyCode) return;
  if (check.end === 'done') {
    const { phone_number } = check.reply.data ?? {};
    const params = { secrets: seal({ key_code }), phone_number };
    if (!isFocused('forgotPasswordConfirmation')) openOverLogin('forgotPasswordConfirmation', params);
    // A later mail's code replaces an earlier one, which may be invalid by now. The same link again must
    // leave what has been typed.
    else if (shownKeyCode() !== key_code) replace('forgotPasswordConfirmation', params);
  } else if (check.end !== 'signedOut')
    showToast((check.end === 'refused' && refusalText(check.reply)) || 'Terjadi kesalahan.', 'error');
};

export const openSettingsOn = (platform: typeof platformName) => () => {
  if (platform === platformName) setTimeout(openAppSettings, 1000);
};
