import { API_GATEWAY, API_TOKEN_REQUEST } from '@/config/settings';
import type { AccessTokenObj } from '@/model/account';
import type { ApiReply, Fields, HttpFailure } from '@/model/api';
import { request } from '@/services/request';
import type { RequestOptions } from '@/services/request/types';
import { tokensForCall } from '@/services/request/tokens';
import { accountScope, sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { EMITTER_KEY } from '@/store/polling';
import { activeAccountSelector, userSelector } from '@/store/selectors';
import { queuePoll } from './pollQueue';

/** What a call does is chosen by its mode; each mode has fields of its own. */
export interface GatewayPayload extends Fields {
  mode?: string | number;
  /** Isn't sent: adds the access token as `token` and the client's e-mail as `id`. */
  identify?: boolean;
}

const URL = '/api/v1/forward-call';
const POLL_TIMEOUT_MS = 10_000;
const ORDER_MODES = new Set([...Object.values(EMITTER_KEY), 'trade-pending'].map(String));

/**
 * Calls the trading server of the active account: for prices, account figures, orders and order operations. A
 * refusal rejects with an `HttpFailure`, even under HTTP 200. `'quiet'` marks a poll. When the user switches
 * accounts, a read resolves with undefined, but an order's outcome still arrives.
 */
export const getGatewayForwarder = <Reply extends object = ApiReply>(
  payload: GatewayPayload = {},
  handles: RequestOptions['handles'] = [],
  handleError: RequestOptions['handleError'] = '',
) => {
  const { server, id: login, isFakeAccount } = activeAccount();
  const body = { server, login, ...payload };
  const options = { handles, handleError };
  const span = (isOrder(payload) || 'login' in payload ? sessionScope : accountScope).current();
  // What a page still requests while its session ends must not be sent in the next one.
  return sessionScope.run(() => {
    if (handleError !== 'quiet') return forward<Reply>(body, options, span);

    const pollOptions = { ...options, timeout: POLL_TIMEOUT_MS };
    // A client can be authenticated before they have an account, or have chosen one: nothing is polled then.
    const hasAccount = !isFakeAccount && !!body.login;
    return queuePoll(async () => (hasAccount ? forward<Reply>(body, pollOptions, span) : undefined));
  });
};

/**
 * Sends an order for `handleTrading`, with the tokens it has read: the request leaves before this returns.
 */
export const forwardOrder = <Reply extends object>(form: Fields, tokens?: AccessTokenObj | null) => {
  const { server, id: login } = activeAccount();
  const body = { server, login, token: tokens?.access_token, ...form };
  return forward<Reply>(body, { handles: [400] }, undefined, tokens);
};

/** For the order history and the older order editor, which identify the account in their own way. */
export const orderAction = <Reply extends object = ApiReply>(payload: GatewayPayload = {}) =>
  forward<Reply>({ token: API_TOKEN_REQUEST, metaserverip: activeAccount().server, ...payload });

const forward = async <Reply>(
  { identify, ...body }: GatewayPayload,
  options?: Partial<RequestOptions>,
  span = sessionScope.current(),
  knownTokens?: AccessTokenObj | null,
) => {
  const tokens = knownTokens ?? (await tokensForCall());
  const email = userSelector(store.getState())?.personal_info?.email;
  const call: RequestOptions = {
    ...options,
    MAIN_URL: API_GATEWAY,
    url: URL,
    needsGateway: true,
    method: 'POST',
    data: { runtime: 0, ...body, ...(identify && { token: tokens?.access_token, id: email }) },
    customHeaders: {
      'Access-Token': tokens?.access_token ?? '',
      'Access-Client': email ?? '',
      Accept: 'application/json',
      'Content-Type': 'application/json',
    },
  };
  const reply = await span.run(() => request(call, tokens));
  const refusal = [reply?.data as ApiReply | undefined, reply].find(isRefusal);
  if (refusal) throw { status: 200, data: refusal } satisfies HttpFailure;
  return reply as Reply | undefined;
};

const isOrder = ({ mode }: GatewayPayload) => ORDER_MODES.has(String(mode));

const isRefusal = (record?: ApiReply) => Number(record?.error ?? 0) !== 0 || !!record?.is_connection_failed;

const activeAccount = () => activeAccountSelector(store.getState());
