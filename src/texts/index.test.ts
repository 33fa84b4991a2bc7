import { translate } from '.';

test.each([
  ['a plain key', 'today', {}, 'Today'],
  ['a key with a blank', 'Tarik Dana', {}, 'Tarik Dana'],
  [
    'a placeholder',
    'phone-verification-caption',
    { parsedNumber: '0812****789' },
    'Kode OTP sudah dikirim ke nomor \n 0812****789',
  ],
  ['a required field of its own wording', 'bank_id_required', {}, 'Nama Bank harus dipilih.'],
  ['a required field that only the server knows', 'fax_brand_required', {}, 'Kolom ini harus diisi.'],
  ['an empty key', '', {}, ''],
])('%s', (_, key, values, text) => {
  expect(translate(key, values)).toBe(text);
});

test.each(['NPWP', 'Today', 'constructor'])('%s, which the table lacks, gives the notice', (key) => {
  expect(translate(key)).toContain('Missing translationId');
});
