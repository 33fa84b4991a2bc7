import { reset } from '@/services/navigation';
import type { PinSecret } from '@/services/navigation/params';
import { redirectTarget, sessionScope, userAuthorize } from '@/services/session';
import { behindLoader } from '@/store/overlays';
import { askForPassword } from './askForPassword';
import type { PinTask } from './types';

const authenticate = (secret: PinSecret) =>
  userAuthorize('pin' in secret ? { mode: 'pin', ...secret } : { mode: 'password', ...secret });

/** Signs a returning client in. */
export const signIn: PinTask = {
  complete: ({ pin }) => behindLoader(() => authenticate({ pin })),
  onRefused: (failure, params) => {
    const next = redirectTarget(failure);
    if (next === 'LOGIN_INPUT_PASSWORD_PAGE')
      askForPassword('LOGIN', { ...params, functionCallback: authenticate });
    if (next === 'LOGIN_PAGE' || next === 'SETTING_PIN_PAGE') reset('Login');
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
  onRefused: async (failure, params) => {
    await params.errorFunctionCallback?.(failure);
    if (redirectTarget(failure).includes('INPUT_PASSWORD_PAGE')) askForPassword('REDIRECT_PIN', params);
  },
  onForgotten: (params) => askForPassword('REQUEST_FORGOT_PASSWORD', params),
};
