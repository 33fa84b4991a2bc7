import type { Locator } from '@playwright/test';
import { expect, test } from '../app';
import { button, press } from '../find';
import { fillTransfer } from '../funds';

/** What a field shows, with "|" for the caret. */
const shown = (field: Locator) =>
  field.evaluate(({ value, selectionStart: caret }: HTMLInputElement) =>
    [value.slice(0, caret ?? 0), value.slice(caret ?? 0)].join('|'),
  );

test('an amount is edited and pasted as people write it, and sent as it is shown', async ({
  page,
  signInAs,
  requests,
}) => {
  await signInAs('live', { account: '700201' });
  await press(page, 'Deposit');
  await fillTransfer(page, /Bank Nusantara IDR/, '');
  const field = page.getByTestId('input_jumlah_deposit');
  await field.pressSequentially('1.500.000');
  expect(await shown(field)).toBe('1,500,000|');
  for (const key of ['Home', 'ArrowRight', 'Backspace', '2', 'ArrowRight']) await field.press(key);
  expect(await shown(field)).toBe('2,|500,000');
  await field.press('Backspace');
  expect(await shown(field)).toBe('|500,000');
  await field.press('x');
  expect(await shown(field)).toBe('|500,000');

  await page.getByRole('button', { name: /^Pilih Rekening Anda/ }).focus();
  await field.tap();
  await page.waitForFunction(() => getSelection()?.toString() === '500,000');
  await page.keyboard.insertText('Rp 1.625.000,50');
  expect(await shown(field)).toBe('1,625,000.50|');
  await press(page, 'Kirim');
  await press(page, 'MENGERTI');
  expect(await requests({ path: '/deposit/store' })).toMatchObject([{ body: { amount: '1625000.50' } }]);
});

test('a tapped lot is replaced by what is typed', async ({ page, signInAs, requests }) => {
  await signInAs('demo');
  await page.getByRole('tab', { name: 'Pasar' }).click();
  await page.getByRole('button', { name: 'EUR/USD' }).click();
  await button(page, /^BUY/).click();
  const lot = page.getByRole('textbox', { name: 'Quantity' });
  await lot.tap({ position: { x: 12, y: 10 } });
  await page.waitForFunction(() => getSelection()?.toString() === '0.1');
  await lot.click({ position: { x: 12, y: 10 } });
  await page.waitForFunction(() => getSelection()?.toString() === '0.1');
  await page.keyboard.type('2e5');
  expect(await shown(lot)).toBe('25|');
  for (const key of ['Home', '0', '.']) await lot.press(key);
  expect(await shown(lot)).toBe('0.|25');
  await lot.press('Backspace');
  expect(await shown(lot)).toBe('0|.25');
  await button(page, 'Tambah Quantity').click();
  await button(page, 'KONFIRMASI BUY').click();
  await button(page, 'Saya Setuju').click();
  await expect(page.getByRole('alert').filter({ hasText: 'Buy 0.3 Lot' })).toBeVisible();
  expect(await requests({ mode: 100 })).toMatchObject([{ body: { 'data[0][lot]': 0.3 } }]);
});

test('a form that is being sent takes no changes', async ({ page, signInAs, control }) => {
  await signInAs('live', { account: '700201' });
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await press(page, 'Profil');
  await press(page, /Tujuan Investasi/);
  await press(page, 'Ubah Tujuan Investasi');
  const field = page.getByLabel('NJOP');
  await field.fill('5000000');
  const box = (await field.boundingBox())!;
  const reply = { path: '/api/v3/profile/profile-update', status: 400, body: {}, delay: 3000 };
  await control('POST replies', reply);
  await press(page, 'Simpan');
  await expect(button(page, 'Simpan')).toBeDisabled();
  await page.mouse.click(box.x + 20, box.y + 10);
  await page.keyboard.type('77');
  await press(page, 'COBA LAGI');
  await expect(field).toHaveValue('5.000.000');
  await field.fill('77');
  await expect(field).toHaveValue('77');
});
