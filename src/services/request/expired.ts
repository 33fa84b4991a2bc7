import type { AccessTokenObj } from '@/model/account';
import type { ApiReply } from '@/model/api';
import { loseStorage } from '@/platform/tabs';
import { firstError } from '@/pure/replies';
import { resetIdentity } from '@/services/analytics';
import { getCurrentRoute, reset } from '@/services/navigation';
import { clearInternalSession } from '@/services/storedSession/end';
import { getAccessTokenObj, storeAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { showToast } from '@/store/overlays';
import { reportForcedEnd } from './report';
import { send } from './send';
import type { Call } from './types';
import { captureUnanswered } from './unanswered';

/** Ends a session that the server no longer accepts, and redirects as it says. */
export const endExpiredSession = async (call: Call, data?: ApiReply) => {
  const isSignedIn = store.getState().authorizationReducer.user !== null;
  if (isSignedIn && call.tokens === null && loseStorage()) return;

  const error = firstError(data);
  const tellUnanswered = captureUnanswered();
  reportForcedEnd(call, 401, error?.message?.id || data?.errors || 'Sesi Anda Telah Habis');
  const target = error?.redirect_to;
  const isForPin = target === 'LOGIN_PIN_PAGE';
  // A visitor has no session that could end, only the page that asked.
  if (!isSignedIn && (target !== 'LOGIN_PAGE' || !call.isHere())) return;

  // First, or the page would go on asking with the dead tokens.
  if (isForPin) reset('pinRegistration');
  else showLogin();
  if (target === 'REQUEST_REFRESH_TOKEN') void renewTokens();

  if (await signOut(call, target)) {
    // The user may have left the login page by now. But an app that was still starting may show the PIN page, and the
    // PIN is gone.
    if (!isForPin && pageName() === 'pinRegistration') showLogin();
    tellUnanswered();
  }
};

const pageName = () => getCurrentRoute()?.name;
const showLogin = () => {
  if (pageName() !== 'Login') reset('Login');
};

const signOut = async ({ tokens }: Call, reason?: string) => {
  if (!(await clearInternalSession(reason))) return false;
  showToast('Sesi anda sudah habis silahkan login', 'error');
  if (!tokens?.is_founded_account) resetIdentity();
  return true;
};

/** Bypasses `request`, which sends nothing while a session ends. Without new tokens, or after a new sign-in, nothing changes. */
const renewTokens = async () => {
  const tokens = await getAccessTokenObj();
  const data = { refresh_token: tokens?.refresh_token };
  const call = { method: 'POST', url: '/v3/auth/refreshtoken', data } as const;
  const answer = await send(call, tokens).catch(() => undefined);
  const stored = await getAccessTokenObj();
  if (!answer?.ok || stored?.refresh_token !== tokens?.refresh_token) return;
  await storeAccessTokenObj(answer.data?.data as AccessTokenObj | undefined).catch(() => {});
};
