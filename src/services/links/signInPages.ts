import { openAppSettings } from '@/platform/linking/appSettings';
import { platformName } from '@/platform/device';
import { refusalText } from '@/pure/replies';
import { seal } from '@/pure/sealed';
import { checkForgotPasswordKeyCode } from '@/services/api/auth';
import { getCurrentRoute, navigate, type ParamsFor, reset, type RouteName } from '@/services/navigation';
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

export const openPasswordReset = async ({ keycode: key_code = '' }: LinkParams) => {
  if (!(await signOut())) return;
  const check = await behindLoader(() => settle(() => checkForgotPasswordKeyCode({ key_code })));
  if (check.end === 'done') {
    const { phone_number } = check.reply.data ?? {};
    openOverLogin('forgotPasswordConfirmation', { secrets: seal({ key_code }), phone_number });
  } else if (check.end !== 'signedOut')
    showToast((check.end === 'refused' && refusalText(check.reply)) || 'Terjadi kesalahan.', 'error');
};

export const openSettingsOn = (platform: typeof platformName) => () => {
  if (platform === platformName) setTimeout(openAppSettings, 1000);
};
