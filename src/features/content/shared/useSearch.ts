import { useState } from 'react';
import type { ApiReply } from '@/model/api';
import { useDidUpdateEffect, useLoad } from '@/services/hooks';

/** A search that runs at every submit, even of the same words. Only the reply to the newest one counts. */
export const useSearch = <Query, Reply extends ApiReply>(
  load: (query: Query) => Promise<Reply | undefined>,
  onFound: (reply: Reply, keyword: string) => void,
) => {
  const [text, setText] = useState('');
  const [submits, setSubmits] = useState(0);
  const [asked, setAsked] = useState<{ query: Query; keyword: string }>();
  const result = useLoad(async () => asked && load(asked.query), asked ? submits : null, {
    perAccount: false,
  });
  useDidUpdateEffect(() => result.reply && onFound(result.reply, asked?.keyword ?? text), [result.reply]);
  return {
    ...result,
    text,
    setText,
    submit: (query: Query) => {
      setAsked({ query, keyword: text });
      setSubmits(submits + 1);
    },
    clear: () => {
      setText('');
      setAsked(undefined);
    },
  };
};
