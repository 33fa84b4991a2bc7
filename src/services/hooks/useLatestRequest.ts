import { useEffect, useEffectEvent } from 'react';
import type { ApiReply } from '@/model/api';
import { onReconnect } from '@/platform/network';
import { type Outcome, settle } from '@/services/request/settle';
import { sessionScope } from '@/services/scopes';
import { useAppSelector } from '@/store';
import { accountIdSelector } from '@/store/selectors';

/** Identifies a read by its parameters and the active trading account. "" for null. */
export const useQueryKey = (params: unknown, perAccount = true) => {
  const account = useAppSelector(accountIdSelector);
  return params === null ? '' : JSON.stringify([perAccount && account, params]);
};

/**
 * Sends a request for each new `requestId` except "", and delivers the outcome unless a newer request has
 * started. A request that got no reply is sent again when the connection is back.
 */
export const useLatestRequest = <Reply extends ApiReply>(
  requestId: string,
  send: () => Promise<Reply | undefined>,
  onSettled: (outcome: Outcome<Reply>) => void,
) => {
  const start = useEffectEvent(() => settle(send));
  const finish = useEffectEvent(onSettled);

  useEffect(() => {
    if (!requestId) return;
    let isStale = false;
    let stopWaiting = () => {};
    const ask = async () => {
      stopWaiting();
      const outcome = await start();
      // When the session is over, the page closes in a moment: it stays as it is.
      if (isStale || sessionScope.isOver()) return;
      finish(outcome);
      if (outcome.end === 'unknown') stopWaiting = onReconnect(() => void ask());
    };
    void ask();
    return () => {
      isStale = true;
      stopWaiting();
    };
  }, [requestId]);
};
