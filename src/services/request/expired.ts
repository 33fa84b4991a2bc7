import type { AccessTokenObj } from '@/model/account';
import type { ApiReply } from '@/model/api';
import { loseStorage, sharesStorage } from '@/platform/tabs';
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

/** Ends a session that the server no longer accepts, and redirects as the server says. */
export const endExpiredSession = async (call: Call, data?: ApiReply) => {
  const isSignedIn = store.getState().authorizationReducer.user !== null;
  // Signed in without tokens: another browser tab has signed in or out. `onStorageLost` handles that.
  if (sharesStorage && isSignedIn && call.tokens === null) return loseStorage();

  const error = firstError(data);
  const tellUnanswered = captureUnanswered();
  reportForcedEnd(call, 401, error?.message?.id || data?.errors || 'Sesi Anda Telah Habis');
  const target = error?.redirect_to;
  const isForPin = target === 'LOGIN_PIN_PAGE';
  // A visitor has no session to end, and is led to the sign-in only from the page that made the call.
  if (!isSignedIn && (target !== 'LOGIN_PAGE' || !call.isHere())) return;

  // Before the sign-out, or the page would go on sending requests with the expired tokens.
  if (isForPin) reset('pinRegistration');
  else showLogin();
  if (target === 'REQUEST_REFRESH_TOKEN') void renewTokens();

  if (await signOut(call, target)) {
    // An app that was still starting may have opened the PIN page since, but the PIN is deleted by now.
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

/**
 * Bypasses `request`, which sends nothing while a session ends. The stored tokens stay when no new ones come,
 * or when somebody has signed in since.
 */
const renewTokens = async () => {
  const tokens = await getAccessTokenObj();
  const data = { refresh_token: tokens?.refresh_token };
  const call = { method: 'POST', url: '/v3/auth/refreshtoken', data } as const;
  const answer = await send(call, tokens).catch(() => undefined);
  const stored = await getAccessTokenObj();
  if (!answer?.ok || stored?.refresh_token !== tokens?.refresh_token) return;
  await storeAccessTokenObj(answer.data?.data as AccessTokenObj | undefined).catch(() => {});
};
