import type { Id } from '@/model/api';
import { useLoad } from '@/services/hooks';
import type { SetList } from './loader';

type Source<Option> =
  | [load: (setList: SetList<Option>) => Promise<unknown>]
  | [load: (parent: Id, setList: SetList<Option>) => Promise<unknown>, parent: unknown];

/**
 * Loads a select's list: `<DropDown {...useOptions(retrieveClaKabupaten, form.values.province)} />`.
 * When the parent changes, the former list and its late reply are dropped. An empty parent loads nothing.
 */
export const useOptions = <Option>(...source: Source<Option>) => {
  const parent = source[1];
  const isParentEmpty = source.length === 2 && (parent ?? '') === '';
  const { data, state, reload } = useLoad(
    async () => {
      let data: Option[] | undefined;
      const setList = (options: Option[]) => (data = options);
      await (source.length === 2 ? source[0](parent as Id, setList) : source[0](setList));
      return { data };
    },
    isParentEmpty ? null : parent,
  );
  return {
    items: data,
    loading: state === 'loading',
    onRetry: state === 'failed' ? () => reload() : undefined,
  };
};
