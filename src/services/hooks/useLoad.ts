import { useReducer, useState } from 'react';
import type { ApiReply } from '@/model/api';
import { useNewest, useQuestionKey } from './questions';

interface Answer<Reply> {
  key: string;
  run: string;
  isFailed: boolean;
  reply?: Reply;
}

/**
 * Reads from the server, again whenever the question or the trading account changes. Only the answer to the
 * newest question counts. With null nothing is asked yet.
 */
export const useLoad = <Question, Reply extends ApiReply>(
  ask: (question: Question) => Promise<Reply | undefined>,
  question?: Question | null,
) => {
  const key = useQuestionKey(question);
  const [round, reload] = useReducer((count: number) => count + 1, 0);
  const run = key && `${round} ${key}`;
  const [known, setKnown] = useState<Answer<Reply>>();
  const answer = known?.key === key ? known : undefined;

  useNewest(
    run,
    () => ask(question as Question),
    (outcome) => {
      const isFailed = outcome.end !== 'done';
      setKnown({ key, run, isFailed, reply: isFailed ? answer?.reply : outcome.reply });
    },
  );

  const isAnswered = answer?.run === run;
  return {
    state: !key ? 'idle' : !isAnswered ? 'loading' : answer.isFailed ? 'failed' : 'ready',
    /** The last answer stays while the question is asked again, and when that fails. A server's null is none. */
    data: (answer?.reply?.data ?? undefined) as Reply['data'],
    reload,
  } as const;
};
