import type { Id } from '@/model/api';
import type { Reply } from '@/services/api/define';

export type SetList<Option> = (options: Option[]) => void;

/** What the reply holds. Without anything in it, as at the end of a session, the reading has failed. */
export const dataOf = <Data>(reply: Awaited<Reply<Data>>): Data => {
  if (!reply?.data) throw new Error('The reply holds no data.');
  return reply.data;
};

/** Reads a list, hands its options to the screen, and gives the server's reply. */
export const fill = async <Entry, Option>(
  asked: Reply<Entry[]>,
  toOption: (entry: Entry) => Option,
  setList?: SetList<Option>,
) => {
  const reply = await asked;
  const options = dataOf(reply).map(toOption);
  setList?.(options);
  return reply;
};

/** Makes the loader of a list that is the same for everyone who asks. */
export const loader =
  <Entry, Option>(ask: () => Reply<Entry[]>, toOption: (entry: Entry) => Option) =>
  (setList?: SetList<Option>) =>
    fill(ask(), toOption, setList);

/** Makes the loader of a list that depends on what was chosen before. */
export const loaderWithin =
  <Entry, Option>(ask: (id: Id) => Reply<Entry[]>, toOption: (entry: Entry) => Option) =>
  (id: Id, setList?: SetList<Option>) =>
    fill(ask(id), toOption, setList);
