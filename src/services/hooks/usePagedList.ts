import { useState } from 'react';
import type { ApiReply } from '@/model/api';
import { useNewest, useQuestionKey } from './questions';

/** How many items the server puts on a page. */
const PAGE_SIZE = 10;

/**
 * A list that the server hands out page by page, from the start whenever the question or the trading account
 * changes. All pages answer the same question.
 */
export const usePagedList = <Item, Question extends object>(
  ask: (question: Question & { page: number }) => Promise<ApiReply<Item[]> | undefined>,
  question: Question,
) => {
  const key = useQuestionKey(question);
  const first = { key, page: 1, round: 0 };
  const [wish, setWish] = useState(first);
  if (wish.key !== key) setWish(first);
  const run = JSON.stringify(wish);

  const nothing = { key, run: '', isFailed: false, pages: [] as Item[][], total: 0 };
  const [known, setKnown] = useState(nothing);
  const list = known.key === key ? known : nothing;

  useNewest(
    run,
    () => ask({ ...question, page: wish.page }),
    (outcome) => {
      if (outcome.end !== 'done') return setKnown({ ...list, run, isFailed: true });
      const { data, totalCount } = outcome.reply;
      const pages = [...list.pages.slice(0, wish.page - 1), data ?? []];
      setKnown({ key, run, isFailed: false, pages, total: totalCount ?? 0 });
    },
  );

  const state = list.run !== run ? 'loading' : list.isFailed ? 'failed' : 'ready';
  const show = (page: number) => setWish({ key, page, round: wish.round + 1 });
  return {
    items: list.pages.flat(),
    /** How many items there are, on pages not yet read too. */
    total: list.total,
    state,
    /** For the end of the list coming into view. */
    more: () => {
      if (state === 'ready' && list.pages.length * PAGE_SIZE < list.total) show(list.pages.length + 1);
    },
    /** Asks again for the page that failed. */
    retry: () => show(wish.page),
    reload: () => show(1),
  } as const;
};
