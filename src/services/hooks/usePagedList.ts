import { useState } from 'react';
import type { ApiReply } from '@/model/api';
import type { Outcome } from '@/services/request/settle';
import { useLatestRequest, useQueryKey } from './useLatestRequest';

interface Options<Reply, Item> {
  /** Where the items and the total stand in a reply; by default in `data` and `totalCount`. */
  select?: (reply: Reply) => { items?: Item[] | null; total?: number | string | null };
  /** Leaves `page` out of the first request. */
  omitFirstPage?: boolean;
}

interface Stored<Reply> {
  key: string | null;
  requestId: string;
  /** Of the latest request. */
  failure?: Outcome<Reply>;
  replies: Reply[];
}

type ItemOf<Reply extends ApiReply> = NonNullable<Reply['data']> extends (infer Item)[] ? Item : never;

/**
 * A list that the server sends page by page. It starts over whenever the parameters or the trading account
 * change, so all its pages belong to one filter. While `params` is null, nothing is requested.
 */
export const usePagedList = <Params extends object, Reply extends ApiReply, Item = ItemOf<Reply>>(
  load: (params: Params & { page: number }) => Promise<Reply | undefined>,
  params: Params | null,
  { select = selectDefault, omitFirstPage }: Options<Reply, Item> = {},
) => {
  const key = useQueryKey(params);
  const first = { key, page: 1, attempt: 0 };
  const [request, setRequest] = useState(first);
  if (request.key !== key) setRequest(first);
  const requestId = key && JSON.stringify(request);

  const empty: Stored<Reply> = { key, requestId: '', replies: [] };
  const [stored, setStored] = useState(empty);
  const list = stored.key === key ? stored : empty;
  const { replies } = list;

  useLatestRequest(
    requestId,
    () => {
      const page = omitFirstPage && request.page === 1 ? undefined : { page: request.page };
      return load({ ...params, ...page } as Params & { page: number });
    },
    (outcome) => {
      if (outcome.end !== 'done') return setStored({ ...list, requestId, failure: outcome });
      const earlier = replies.slice(0, request.page - 1);
      setStored({ key, requestId, replies: [...earlier, outcome.reply] });
    },
  );

  const pages = replies.map(select);
  const total = Number(pages.findLast((page) => page.total !== undefined)?.total) || 0;
  const state = !key ? 'idle' : list.requestId !== requestId ? 'loading' : list.failure ? 'failed' : 'ready';
  const items = pages.flatMap((page) => page.items ?? []);
  const loadPage = (page: number) => setRequest({ key, page, attempt: request.attempt + 1 });
  return {
    items,
    /** How many items there are, including those on pages not yet loaded. */
    total,
    /** For what the server sends beside the items: sums, filters, a heading. */
    firstReply: replies.at(0),
    state,
    /** When the state is "failed" because the server refused. */
    refusal: state === 'failed' && list.failure?.end === 'refused' ? list.failure : undefined,
    isOnFirstPage: replies.length <= 1,
    /** The latest page was empty, though more items are to come. */
    isStalled: pages.length > 1 && !pages.at(-1)?.items?.length,
    /** For `onEndReached`: loads the next page, or the one that failed. */
    more: () => {
      if (state === 'failed') loadPage(request.page);
      if (state === 'ready' && items.length < total) loadPage(pages.length + 1);
    },
    /** Requests the page that failed again. */
    retry: () => loadPage(request.page),
    reload: () => loadPage(1),
  } as const;
};

const selectDefault = ({ data, totalCount }: ApiReply) => ({ items: data as never[], total: totalCount });
