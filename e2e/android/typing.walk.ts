import { expect, test } from './phone';

test('the caret stays where an amount is typed, also on a busy phone', async ({ phone }) => {
  await phone.signIn();
  await phone.tap('Deposit');
  await phone.tap('btn_ManualTransfer');
  await phone.choose(/^Pilih Rekening Anda/, /Bank Nusantara IDR/);
  const press = (keys: string, options?: object) => phone.press('input_jumlah_deposit', keys, options);
  expect(await press('1500000')).toBe('1,500,000|');
  expect(await press('←←←←←←←←⌫2')).toBe('2|,500,000');
  expect(await press('→⌫')).toBe('|500,000');
  expect(await press('12x', { isBusy: true })).toBe('12|,500,000');
  expect(await press('→→→→→→→→⌫⌫75', { isBusy: true })).toBe('12,500,075|');
});

test('a tapped lot is replaced', async ({ phone }) => {
  await phone.signIn();
  phone.navigation.navigate('tradeScreen', { symbolId: 'AUDUSD' });
  await phone.see('Take Profit');
  expect(await phone.press('Quantity', '02')).toBe('0.2|');
  expect(await phone.press('Quantity', '←⌫e')).toBe('0|.2');
  expect(await phone.press('Quantity', '⌫1')).toBe('1|.2');
});
