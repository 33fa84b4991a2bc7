import type { ApiReply } from '@/model/api';
import { useDidUpdateEffect, useLoad } from '@/services/hooks';

/** What a list's filter offers. A failed read is repeated with the list's next one, so one retry mends both. */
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
