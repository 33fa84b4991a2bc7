import { signedIn } from '../http/operations';
import { accountIn } from './accountIn';

/** What a client agreed to, so that orders go out without a question. */
export const oneClick = signedIn({
  'GET /v3/trading-chart/check-account-disclaimer': (call) => {
    const { open, close, cancel } = accountIn(call).oneClick;
    return { open, close, cancel };
  },

  'POST /v3/trading-chart/account-disclaimer-submit': (call) => {
    accountIn(call).oneClick.open = true;
    return {};
  },

  'GET /v3/trading-chart/check-account-one-click-agreement-new': ({ client }) =>
    Object.values(client.accounts).map(({ login, oneClick: { agreed } }) => ({
      account: login,
      is_agree: agreed,
    })),

  'POST /v3/trading-chart/one-click-agreement-submit': (call) => {
    accountIn(call).oneClick.agreed = true;
    return {};
  },
});
