import type { ApiReply } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import type { Reply } from '@/services/api/define';
import type { FieldDescription, StepData } from './fields';

export type LoadAttributes = () => Reply<{ attributes: FormAttribute[] }>;

/** Loads a form's attributes and the options of its selects at once. Without attributes there is no data. */
export const loadStep = async (
  loadAttributes: LoadAttributes,
  fields: FieldDescription[],
): Promise<ApiReply<StepData> | undefined> => {
  const lists: StepData['lists'] = {};
  const [reply] = await Promise.all([
    loadAttributes(),
    ...fields.map(({ name, options }) => options?.((list) => (lists[name] = list))),
  ]);
  const attributes = reply?.data?.attributes;
  return reply && { ...reply, data: attributes ? { attributes, lists } : undefined };
};

/** For `useLoad`: an application belongs to the client, so switching accounts doesn't reload its forms. */
export const PER_CLIENT = { perAccount: false };
