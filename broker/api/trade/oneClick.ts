import { accepts, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { ownAccount } from '../accounts/ownAccount';

const consent = { account_mode: oneOf('DEMO', 'LIVE'), account: id, unique_id: text };

/** What a client agreed to, so that orders are sent without a confirmation. */
export const oneClick = signedIn({
  'GET /v3/trading-chart/check-account-disclaimer': accepts({ query: consent }, ({ client, query }) => {
    const { open, close, cancel } = ownAccount(client, query.account).oneClick;
    return { open, close, cancel };
  }),

  'POST /v3/trading-chart/account-disclaimer-submit': accepts(
    { json: { ...consent, order_type: oneOf('open') } },
    ({ client, body }) => {
      ownAccount(client, body.account).oneClick.open = true;
      return {};
    },
  ),

  'GET /v3/trading-chart/check-account-one-click-agreement-new': accepts(
    { query: { unique_id: text } },
    ({ client }) =>
      Object.values(client.accounts).map(({ login, oneClick: { agreed } }) => ({
        account: login,
        is_agree: agreed,
      })),
  ),

  'POST /v3/trading-chart/one-click-agreement-submit': accepts({ json: consent }, ({ client, body }) => {
    ownAccount(client, body.account).oneClick.agreed = true;
    return {};
  }),
});
