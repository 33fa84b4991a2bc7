import type { AccessTokenObj } from '@/model/account';
import type { ApiReply } from '@/model/api';
import { firstError } from '@/pure/replies';
import { resetMixpanel } from '@/services/analytics';
import { getCurrentRoute, reset } from '@/services/navigation';
import { clearInternalSession } from '@/services/session/end';
import { getAccessTokenObj, storeAccessTokenObj } from '@/services/session/tokens';
import { store } from '@/store';
import { showToast } from '@/store/overlays';
import { revertEnterLogin } from '@/store/session';
import { latch } from './latch';
import { send } from './send';
import type { Call } from './types';

/**
 * The server no longer accepts the session, and says where the user goes from here. True when the caller needs
 * no answer any more.
 */
export const endExpiredSession = async (call: Call, data?: ApiReply): Promise<boolean> => {
  const error = firstError(data);
  latch(call, 401, error?.message?.id || data?.errors || 'Sesi Anda Telah Habis');
  const isSignedIn = store.getState().authorizationReducer.user !== null;

  if (error?.redirect_to === 'LOGIN_PAGE') {
    showLogin();
    if (await signOut(call)) store.dispatch(revertEnterLogin());
    return true;
  }
  if (!isSignedIn) return false;
  if (error?.redirect_to === 'LOGIN_PIN_PAGE') {
    reset('pinRegistration');
    await signOut(call, error.redirect_to);
    return true;
  }
  if (error?.redirect_to === 'REQUEST_REFRESH_TOKEN') await renewTokens();
  if (await signOut(call)) {
    store.dispatch(revertEnterLogin());
    showLogin();
  }
  return false;
};

const showLogin = () => {
  if (getCurrentRoute()?.name !== 'Login') reset('Login');
};

const signOut = async ({ tokens }: Call, reason?: string) => {
  const hasEnded = await clearInternalSession(reason);
  if (!hasEnded) return false;
  showToast('Sesi anda sudah habis silahkan login', 'error');
  if (!tokens?.is_founded_account) void resetMixpanel();
  return true;
};

/** Goes past `request`, which sends nothing by now. Without new tokens the old ones stay. */
const renewTokens = async () => {
  const tokens = await getAccessTokenObj();
  const data = { refresh_token: tokens?.refresh_token };
  const call = { method: 'POST', url: '/v3/auth/refreshtoken', data, xhrLogic: ['timeout'] } as const;
  const answer = await send(call, tokens).catch(() => undefined);
  if (answer?.ok) await storeAccessTokenObj(answer.data?.data as AccessTokenObj | undefined).catch(() => {});
};
