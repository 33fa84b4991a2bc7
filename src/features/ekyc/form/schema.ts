import type { Fields } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import type { FormErrors } from '@/ui/form/useForm';

const MIN_ADDRESS_LENGTH = 4;

const errorOf = ({ attribute, is_required }: FormAttribute, value: unknown) => {
  const text = String(value ?? '');
  if (text === '') return !!is_required && (`${attribute}_required` as const);
  return attribute.includes('address') && text.length < MIN_ADDRESS_LENGTH && 'address_length';
};

/** Validates the attributes that `isChecked` lets through. Fields that the server doesn't list are valid. */
export const checkAttributes = (
  attributes: FormAttribute[],
  values: Fields,
  isChecked: (name: string) => boolean,
): FormErrors<Fields> =>
  Object.fromEntries(
    attributes
      .filter(({ attribute }) => attribute && isChecked(attribute))
      .map((record) => [record.attribute, errorOf(record, values[record.attribute])]),
  );
