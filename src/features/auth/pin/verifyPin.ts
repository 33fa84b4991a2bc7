import type { PinFlow, PinSecret } from '@/services/navigation/params';
import { redirectTarget, sessionScope, userAuthorize } from '@/services/session';
import { behindLoader } from '@/store/overlays';
import { checkSecret } from '../parts/changeSecret';
import { pinFlowParams } from '../parts/pinFlowParams';
import { askForPassword } from './askForPassword';
import type { PinTask } from './types';

const authenticate = (secret: PinSecret) =>
  userAuthorize('pin' in secret ? { mode: 'pin', ...secret } : { mode: 'password', ...secret });

/** Signs a returning client in. */
export const signIn: PinTask = {
  complete: ({ pin }) => behindLoader(() => authenticate({ pin })),
  onRefused: (failure, params) => {
    if (redirectTarget(failure) === 'LOGIN_INPUT_PASSWORD_PAGE')
      askForPassword('LOGIN', { ...params, functionCallback: authenticate });
  },
  onForgotten: (params) =>
    askForPassword('REQUEST_FORGOT_PASSWORD', { ...params, functionCallback: authenticate }),
};

/** Authorizes another page's request, such as a withdrawal. */
export const authorize: PinTask = {
  complete: ({ pin, params }) =>
    behindLoader(async () => {
      const session = sessionScope.current();
      await params.functionCallback?.({ pin });
      if (!session.isOver()) params.navigationCallback?.();
    }),
  onRefused: (failure, params) => {
    if (redirectTarget(failure).includes('INPUT_PASSWORD_PAGE')) askForPassword('REDIRECT_PIN', params);
  },
  // Once the new PIN is set, the user is back at the form and submits it again.
  onForgotten: (params) =>
    askForPassword('REQUEST_FORGOT_PASSWORD', { ...params, functionCallback: undefined }),
};

/**
 * For a client who turns out to have a PIN already. A step that only waited for a PIN to be set runs once the
 * server has accepted that PIN.
 */
export const withCheck = (flow: PinFlow): PinFlow => ({
  ...pinFlowParams(flow),
  functionCallback:
    flow.functionCallback ?? (async (secret) => (await checkSecret(secret)) && flow.pinSetCallback?.()),
});
