import { useLoad } from '@/services/hooks';
import type { SetList } from './loader';

/**
 * Loads a select's list: `<DropDown {...useOptions((set) => retrieveClaKabupaten(province, set), province)} />`.
 * When the parent changes, the former list and its late reply are dropped. An empty parent loads nothing.
 */
export const useOptions = <Option>(
  load: (setList: SetList<Option>) => Promise<unknown>,
  ...parent: [] | [parent: unknown]
) => {
  const isParentEmpty = parent.length > 0 && (parent[0] ?? '') === '';
  const { data, state, reload } = useLoad(
    async () => {
      let data: Option[] | undefined;
      await load((options) => (data = options));
      return { data };
    },
    isParentEmpty ? null : parent[0],
  );
  return { items: data, loading: state === 'loading', onRetry: state === 'failed' ? () => reload() : undefined };
};
