import type { FormAttribute, NamedEntry } from '@/model/forms';
import type { SelectOption } from '@/model/options';
import type { ProfileAttributes } from '@/model/profile';

/** The server's attribute of a field; an empty record when it has none. */
export const formAttributeFinder = (
  list: FormAttribute[] | null = [],
  name: string,
): Partial<FormAttribute> => list?.find(({ attribute }) => attribute === name) ?? {};

/** "-" where nothing is stored. */
export const getProfileAttributeValue = (name: string, profile: ProfileAttributes) => {
  const value = profile.attributes[name]?.value;
  return value === 0 ? 0 : value || '-';
};
export const getProfileAttributeDisabled = (name: string, profile: ProfileAttributes) =>
  profile.attributes[name]?.is_readonly || false;

/** A server's answer or flag: true, 1, "1" or "true". */
export const isYes = (answer: unknown) => /^(1|true)$/i.test(String(answer));

export const getYesNoAttributeValue = (name: string, profile: ProfileAttributes) => {
  const value = profile.attributes[name]?.value;
  if (value === 1) return 'Ya';
  return value === 0 ? 'Tidak' : '-';
};

export const mapAttributesToForm = (attributes: FormAttribute[]) =>
  Object.fromEntries(attributes.map(({ attribute, value }) => [attribute, value]));

export const transformArrayIntoSelect = (list: NamedEntry[] = []): SelectOption[] =>
  list.map(({ id, name }) => ({ value: id, label: name }));

/** The name of the entry with exactly that id: 3 doesn't find "3". */
export const findValueFromId = <Entry extends { name: string }>(
  id: unknown,
  list: Entry[] = [],
  key: keyof Entry | 'id' = 'id',
) => list.find((entry) => entry[key as keyof Entry] === id)?.name ?? '-';

/** The registration's progress during the agreements: from 0.5 to 0.9. */
export const findCurrentAgreementStep = (documents: number, index: number) =>
  index < 1 ? 0.5 : Math.min(0.9, 0.5 + (0.4 / (documents - 1)) * index);
