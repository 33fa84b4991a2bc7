import type { Fields } from '@/model/api';

/** Each outside service has its own field names for an event and its properties. */
interface Item {
  event?: string;
  name?: string;
  properties?: Fields;
  params?: Fields;
  /** Changes of a client's profile. */
  $distinct_id?: string;
  $set?: Fields;
  $set_once?: Fields;
}

export const readReportItem = (item: unknown) => {
  if (typeof item !== 'object' || item === null) return { name: '', properties: { text: item } };
  const { event, name, properties, params, $distinct_id, $set, $set_once } = item as Item;
  const change = $set_once ?? $set;
  if (change) return { name: $set_once ? '$set_once' : '$set', properties: { $distinct_id, ...change } };
  return { name: event ?? name ?? '', properties: properties ?? params ?? item };
};
