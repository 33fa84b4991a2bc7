import type { ApiReply } from '@/model/api';
import { useDidUpdateEffect, useLoad } from '@/services/hooks';

/** A list's filter options. A failed load is retried with the list, so one retry covers both. */
export const useFilterOptions = <Reply extends ApiReply>(
  load: () => Promise<Reply | undefined>,
  list: { state: string },
) => {
  const options = useLoad(load, undefined, { perAccount: false });
  useDidUpdateEffect(() => {
    if (list.state === 'loading' && options.state === 'failed') options.reload();
  }, [list.state]);
  return options;
};
