import { useReducer, useState } from 'react';
import type { ApiReply } from '@/model/api';
import type { Outcome } from '@/services/request/settle';
import { useLatestRequest, useQueryKey } from './useLatestRequest';

interface Result<Reply> {
  key: string;
  requestId: string;
  outcome: Outcome<Reply>;
  /** The last successful one. */
  reply?: Reply;
}

/**
 * Reads from the server, again whenever the parameters or the trading account change. Only the reply to the
 * latest request counts. While `params` is null, nothing is requested. With `perAccount: false` a switch of
 * accounts changes nothing.
 */
export const useLoad = <Params, Reply extends ApiReply>(
  load: (params: Params) => Promise<Reply | undefined>,
  params?: Params | null,
  { perAccount = true } = {},
) => {
  const key = useQueryKey(params, perAccount);
  const [reloads, reload] = useReducer((count: number) => count + 1, 0);
  const requestId = key && `${reloads} ${key}`;
  const [stored, setStored] = useState<Result<Reply>>();
  const result = stored?.key === key ? stored : undefined;

  useLatestRequest(
    requestId,
    () => load(params as Params),
    (outcome) =>
      setStored({ key, requestId, outcome, reply: outcome.end === 'done' ? outcome.reply : result?.reply }),
  );

  const outcome = result?.requestId === requestId ? result.outcome : undefined;
  return {
    state: !key ? 'idle' : !outcome ? 'loading' : outcome.end === 'done' ? 'ready' : 'failed',
    /** Stays during a reload, and when that fails. A server's null reads as undefined. */
    data: (result?.reply?.data ?? undefined) as Reply['data'],
    /** The whole reply that `data` came in. */
    reply: result?.reply,
    /** The server's `text` and `reply`, when the state is "failed" because it refused. */
    refusal: outcome?.end === 'refused' ? outcome : undefined,
    reload,
  } as const;
};
