import { store } from '@/store';
import { objectValidation, parseTranslatedFormikError } from './errors';

test('every empty field is named, the last one stays on screen', () => {
  const toasts: unknown[] = [];
  const stop = store.subscribe(() => toasts.push(store.getState().generalReducer.toastController.message));
  expect(objectValidation({ address: '', city: 'Bandung', province: null })).toBe(false);
  stop();
  expect(toasts.filter(Boolean)).toEqual([
    expect.stringMatching(/^mohon untuk mengisi ./),
    expect.stringMatching(/^mohon untuk mengisi ./),
  ]);
  expect(objectValidation({ address: 'Jalan Braga 1' })).toBe(true);
});

test('an error shows once its field was touched', () => {
  const errors = { gender_id: 'gender_id_required' };
  expect(parseTranslatedFormikError({}, errors, 'gender_id')).toBe('');
  expect(parseTranslatedFormikError({ gender_id: true }, errors, 'gender_id')).toBe(
    'Jenis Kelamin Harus dipilih.',
  );
});
