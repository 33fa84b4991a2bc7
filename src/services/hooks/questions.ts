import { useEffect, useEffectEvent } from 'react';
import type { ApiReply } from '@/model/api';
import { useAppSelector } from '@/store';
import { accountIdSelector } from '@/store/selectors';
import { type Outcome, settle } from './settle';

/** Tells one question to the server from another; about another trading account, it is another. "" for null. */
export const useQuestionKey = (question: unknown) => {
  const account = useAppSelector(accountIdSelector);
  return question === null ? '' : JSON.stringify([account, question]);
};

/** Sends once for each `run`, and hands on how that ended unless a newer run has begun. */
export const useNewest = <Reply extends ApiReply>(
  run: string,
  send: () => Promise<Reply | undefined>,
  receive: (outcome: Outcome<Reply>) => void,
) => {
  const start = useEffectEvent(() => settle(send));
  const finish = useEffectEvent(receive);

  useEffect(() => {
    if (!run) return;
    let isOvertaken = false;
    void start().then((outcome) => {
      if (!isOvertaken) finish(outcome);
    });
    return () => {
      isOvertaken = true;
    };
  }, [run]);
};
