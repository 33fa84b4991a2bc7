import type { FilterOption } from '@/model/filter';
import type { NotificationTypeSetting } from '@/model/notifications';
import { getMyNotificationSubmit } from '@/services/api/notifications';
import { navigate } from '@/services/navigation';
import { submitRequest } from '@/services/request/submit';

/** The products that have signals, grouped for the filter page. */
export const symbolGroups = (signal?: NotificationTypeSetting) => {
  const productsOf = (group: string): FilterOption[] =>
    (signal?.details?.find(({ name }) => name === group)?.symbols ?? []).map((product) => ({
      ...product,
      value: product.code,
    }));
  const forex = productsOf('Forex');
  return [
    { title: 'Forex Major', data: forex.filter(({ code }) => code?.includes('USD')) },
    { title: 'Forex Cross Pair', data: forex.filter(({ code }) => !code?.includes('USD')) },
    { title: 'Komoditi', data: productsOf('Komoditi') },
    { title: 'Index', data: productsOf('Index') },
  ];
};

export const chooseSymbols = (
  title: string,
  signal: NotificationTypeSetting,
  callback: (chosen: FilterOption[]) => void,
) =>
  navigate('Filter', {
    title,
    callback,
    listData: symbolGroups(signal),
    multipleSelect: true,
    useSelectAll: true,
    flexDirection: 'row',
  });

/** False also if only the reply was lost. The server may have the change then, so reload the list. */
const save = async (change: Parameters<typeof getMyNotificationSubmit>[0]) =>
  (await submitRequest(() => getMyNotificationSubmit(change))).end === 'done';

export const saveSymbols = ({ notification_type_id }: NotificationTypeSetting, chosen: FilterOption[]) => {
  const symbols = chosen.flatMap(({ code }) => code || []).join(',');
  return save({ notification_type_id, is_push_notification: 1, symbols });
};

export const switchType = (notification_type_id: number, isOn: boolean) =>
  save({ notification_type_id, is_push_notification: isOn ? 1 : 0 });

/** Sends a request per type, up to the first that fails. The ids run from 1 to the length of the list. */
export const switchTypes = async (firstId: number, lastId: number, isOn: boolean) => {
  for (let id = firstId; id <= lastId; id += 1) if (!(await switchType(id, isOn))) return false;
  return true;
};
