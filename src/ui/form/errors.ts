import { showToast } from '@/store/overlays';
import { translate } from '@/texts';

type ByField = Readonly<Record<string, unknown>>;

/** The translated error of a touched field. */
export const parseTranslatedFormikError = (
  touched: ByField,
  errors: ByField,
  name: string,
  values?: Record<string, string | number>,
) => (touched[name] && errors[name] ? translate(String(errors[name]), values) : '');

/** Shows a toast for every empty field. */
export const objectValidation = (values: ByField) => {
  const empty = Object.keys(values).filter((name) => !values[name]);
  for (const name of empty) showToast(`mohon untuk mengisi ${translate(name)}`, 'error');
  return empty.length === 0;
};

/** Lets a form be sent again a second after its request ended. */
export const submittingFalse = (setSubmitting: (submitting: boolean) => void = () => {}) => {
  setTimeout(() => setSubmitting(false), 1000);
};
