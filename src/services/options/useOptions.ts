import { useLoad } from '@/services/hooks';
import type { SetList } from './loader';

/**
 * Fills a select field: `<DropDown {...useOptions((set) => retrieveClaKabupaten(province, set), province)} />`.
 * The list is read anew when what it depends on changes; while that is null, the field stays empty.
 */
export const useOptions = <Option>(
  load: (setList: SetList<Option>) => Promise<unknown>,
  dependsOn?: unknown,
) => {
  const { data, state } = useLoad(async () => {
    let data: Option[] | undefined;
    await load((options) => (data = options));
    return { data };
  }, dependsOn);
  return { items: data, loading: state === 'loading' };
};
