import type { Id } from '@/model/api';
import type { Reply } from '@/services/api/define';

export type SetList<Option> = (options: Option[]) => void;

/** The reply's data. A reply without data, as at the end of a session, is a failure. */
export const dataOf = <Data>(reply: Awaited<Reply<Data>>): Data => {
  // Throws a text, as requests do: an Error would be reported as a bug of ours.
  if (!reply?.data) throw 'The reply holds no data.';
  return reply.data;
};

/** Passes a reply's list to the setter as options, leaving out those without a label. Returns the reply. */
export const loadOptions = async <Entry, Option extends { label: string }>(
  request: Reply<Entry[]>,
  toOption: (entry: Entry) => Option,
  setList?: SetList<Option>,
) => {
  const reply = await request;
  const options = dataOf(reply)
    .map(toOption)
    .filter(({ label }) => label);
  setList?.(options);
  return reply;
};

/** Makes the loader of a list that takes no argument. */
export const loader =
  <Entry, Option extends { label: string }>(
    fetchList: () => Reply<Entry[]>,
    toOption: (entry: Entry) => Option,
  ) =>
  (setList?: SetList<Option>) =>
    loadOptions(fetchList(), toOption, setList);

/** Makes the loader of a list that depends on a parent field. */
export const dependentLoader =
  <Entry, Option extends { label: string }>(
    fetchList: (id: Id) => Reply<Entry[]>,
    toOption: (entry: Entry) => Option,
  ) =>
  (id: Id, setList?: SetList<Option>) =>
    loadOptions(fetchList(id), toOption, setList);
