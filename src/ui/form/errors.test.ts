import { parseTranslatedFormikError } from './errors';

test('an error shows once its field was touched', () => {
  const errors = { gender_id: 'gender_id_required' };
  expect(parseTranslatedFormikError({}, errors, 'gender_id')).toBe('');
  expect(parseTranslatedFormikError({ gender_id: true }, errors, 'gender_id')).toBe(
    'Jenis Kelamin Harus dipilih.',
  );
});
