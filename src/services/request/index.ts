import type { AccessTokenObj } from '@/model/account';
import type { ApiReply } from '@/model/api';
import { capturePage } from '@/services/navigation/capturePage';
import { appSpan, sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { settleFailure } from './failure';
import { send } from './send';
import { tokensForCall } from './tokens';
import type { RequestOptions } from './types';

export { TIMEOUT_MARKER } from './send';

/** Calls that need the gateway reject with this, unsent, until the client is authenticated with it. */
export const GATEWAY_NOT_READY =
  'Akun QIVA Anda sedang kami persiapkan. Transaksi tidak dikirim, silakan coba beberapa saat lagi.';

const UNREADABLE = 'The answer of the server could not be read';

/**
 * Every call to the broker's services goes through here. Resolves with the reply body, or with undefined as
 * soon as the session ends: the caller then stops. Rejects with an `HttpFailure` when the server refused,
 * with a text when no reply came. A caller that has just read the tokens passes them in, since the secure
 * storage is slow.
 */
export const request = async <Data = unknown>(
  options: RequestOptions,
  knownTokens?: AccessTokenObj | null,
): Promise<ApiReply<Data> | undefined> => {
  const { metaTokenResult } = store.getState().authorizationReducer;
  if (options.needsGateway && !metaTokenResult) throw GATEWAY_NOT_READY;

  const session = sessionScope.current();
  const isHere = capturePage();
  const span = options.outlivesSession ? appSpan : session;
  return span.run(async () => {
    const tokens = knownTokens ?? (await tokensForCall());
    if (span.isOver()) return undefined;
    let answer = await send(options, tokens);
    // The session has expired, but the answer doesn't depend on it: ask again without tokens.
    if (options.outlivesSession && tokens && answer.status === 401) answer = await send(options, null);
    const { ok, status, data } = answer;
    if (!ok) return settleFailure({ options, tokens, session, isHere }, { status, data });
    if (data === undefined) throw UNREADABLE;
    return data as ApiReply<Data>;
  });
};
