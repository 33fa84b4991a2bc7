import { translate } from '@/texts';

type ByField = Readonly<Record<string, unknown>>;

/** The translated error of a touched field. */
export const parseTranslatedFormikError = (
  touched: ByField,
  errors: ByField,
  name: string,
  values?: Record<string, string | number>,
) => (touched[name] && errors[name] ? translate(String(errors[name]), values) : '');
