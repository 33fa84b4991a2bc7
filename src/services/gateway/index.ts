import { API_GATEWAY, API_TOKEN_REQUEST } from '@/config/settings';
import type { ApiReply, Fields } from '@/model/api';
import { request } from '@/services/request';
import type { RequestOptions } from '@/services/request/types';
import { getAccessTokenObj } from '@/services/session/secrets/tokens';
import { store } from '@/store';
import { EMITTER_KEY } from '@/store/polling';
import { activeAccountSelector, userSelector } from '@/store/selectors';

/** What a call does is chosen by its mode; each mode has fields of its own. */
export interface GatewayPayload extends Fields {
  mode?: string | number;
}

const URL = '/api/v1/forward-call';
const ORDER_MODES = new Set([...Object.values(EMITTER_KEY), 'trade-pending'].map(String));

/** Prices, account figures, orders and order operations, all from the server of the active account. */
export const getGatewayForwarder = <Reply extends object = ApiReply>(
  payload: GatewayPayload = {},
  handles: RequestOptions['handles'] = [],
  handleError: RequestOptions['handleError'] = '',
) => {
  const { server, id: login } = activeAccount();
  return forward<Reply>({ server, login, ...payload }, { xhrLogic: ['timeout'], handles, handleError });
};

/** The order history and the older order editor, which identify the account in their own way. */
export const orderAction = <Reply extends object = ApiReply>(payload: GatewayPayload = {}) =>
  forward<Reply>({ token: API_TOKEN_REQUEST, metaserverip: activeAccount().server, ...payload });

const forward = async <Reply>(body: GatewayPayload, options?: Partial<RequestOptions>) => {
  const tokens = await getAccessTokenObj();
  const reply = await request({
    ...options,
    MAIN_URL: API_GATEWAY,
    url: URL,
    interceptorsUrls: URL,
    refuseWithoutGateway: ORDER_MODES.has(String(body.mode)),
    method: 'POST',
    data: { runtime: 0, ...body },
    customHeaders: {
      'Access-Token': tokens?.access_token ?? '',
      'Access-Client': userSelector(store.getState())?.personal_info?.email ?? '',
      Accept: 'application/json',
      'Content-Type': 'application/json',
    },
  });
  return reply as Reply | undefined;
};

const activeAccount = () => activeAccountSelector(store.getState());
