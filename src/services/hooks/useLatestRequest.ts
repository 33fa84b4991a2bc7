import { useEffect, useEffectEvent } from 'react';
import type { ApiReply } from '@/model/api';
import { type Outcome, settle } from '@/services/request/settle';
import { sessionScope } from '@/services/session/scopes';
import { useAppSelector } from '@/store';
import { accountIdSelector } from '@/store/selectors';

/** Identifies a read by its parameters and the active trading account. "" for null. */
export const useQueryKey = (params: unknown, perAccount = true) => {
  const account = useAppSelector(accountIdSelector);
  return params === null ? '' : JSON.stringify([perAccount && account, params]);
};

/** Sends once for each `requestId` but "", and delivers the outcome unless a newer request has started. */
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
    void start().then((outcome) => {
      // The page closes in a moment: it stays as it is.
      if (!isStale && !sessionScope.isOver()) finish(outcome);
    });
    return () => {
      isStale = true;
    };
  }, [requestId]);
};
