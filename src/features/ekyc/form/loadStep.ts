import type { ApiReply } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import type { Reply } from '@/services/api/define';
import type { FieldDescription, StepData } from './fields';

export type LoadAttributes = () => Reply<{ attributes: FormAttribute[] }>;

/** Requests a form's attributes and the options of its selects together. Without attributes there is no data. */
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

/** For `useLoad`: an application is the client's, and its forms outlast a switch of accounts. */
export const PER_CLIENT = { perAccount: false };
