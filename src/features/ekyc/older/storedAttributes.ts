import type { Fields } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import { formAttributeFinder } from '@/pure/forms';
import { store } from '@/store';

/** The older forms take their attributes from the store, not from the server. */
export const loadStoredAttributes = async () => ({
  data: { attributes: store.getState().createLiveAccountReducer.formAttributes },
});

export const valuesOf = (names: string[], attributes: FormAttribute[]): Fields =>
  Object.fromEntries(names.map((name) => [name, formAttributeFinder(attributes, name).value ?? null]));
