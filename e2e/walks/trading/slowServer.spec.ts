import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { button, chartFrame, openTab, press } from '../../find';
import { openTicket } from '../../openTicket';

const cards = (page: Page) => page.getByRole('button', { name: 'Harga Entry' });
/** The next gateway call of that mode, to wait for its late reply. */
const nextCall = (page: Page, mode: string) =>
  page.waitForRequest((request) => !!request.postData()?.includes(`"mode":"${mode}"`));
const LOST = { status: 400, body: { error: '1', is_connection_failed: true } };

const closeFirst = async (page: Page) => {
  await press(page, 'Close Order');
  await press(page, /^TUTUP DENGAN/);
  await press(page, 'Saya Setuju');
};

test('a position is closed once, and stays away when an older list comes late', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  await cards(page).first().click();
  await control('POST replies', { mode: 'trade-close', delay: 4000 });
  await closeFirst(page);
  await expect(page.getByRole('progressbar')).toBeVisible();

  await page.goBack();
  const close = button(page, 'Close Order');
  await expect(close).toBeDisabled();
  await control('POST replies', { mode: 'active-trade-login', delay: 3000 });
  const olderList = await nextCall(page, 'active-trade-login');
  await expect(page.getByText(/^Order Anda berhasil ditutup \(.* Lot/)).toBeVisible();
  await expect(cards(page)).toHaveCount(4);
  await olderList.response();
  await nextCall(page, 'active-trade-login');
  await expect(cards(page)).toHaveCount(4);
  expect(await requests({ mode: 'trade-close' })).toHaveLength(1);
});

test('two positions that are closed in a row both close, also without live prices', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await control(`PATCH users/${LOGINS.live.email}`, { accounts: { 700201: { oneClick: { open: true } } } });
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  await cards(page).nth(0).click();
  await cards(page).nth(1).click();
  await control('POST replies', { mode: 'trade-close', delay: 8000, times: 2 });
  await control('POST replies', { mode: 'active-trade-login', delay: 3000, times: 5 });
  for (const position of [1, 0]) {
    await button(page, 'Close Order').nth(position).click();
    await press(page, /^TUTUP DENGAN/);
    await expect(page.getByRole('progressbar')).toBeVisible();
    await page.goBack();
  }
  await expect(cards(page)).toHaveCount(3);
  expect(await requests({ mode: 'trade-close' })).toHaveLength(2);
});

test('a position that is closed while its chart opens leaves the chart, with its sheet', async ({
  page,
  signInAs,
  control,
}) => {
  await signInAs('demo');
  await openTab(page, 'Order');
  await cards(page).last().click();
  await control('POST replies', { mode: 'trade-close', delay: 10_000 });
  await closeFirst(page);
  await expect(page.getByRole('progressbar')).toBeVisible();

  await page.goBack();
  await button(page, 'EUR/USD').last().click();
  const order = chartFrame(page).getByRole('button', { name: /^Order/ });
  await order.click();
  await press(page, 'Tutup Order');
  const sheet = page.getByRole('dialog', { name: 'Close Order' });
  await expect(sheet).toBeVisible();
  await expect(sheet).toBeHidden();
  await expect(order).toBeHidden();
});

test('a lost close can be repeated from its own alert only', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await signInAs('live', { account: '700201' });
  await openTab(page, 'Order');
  await cards(page).first().click();
  await control('POST replies', { mode: 'trade-close', ...LOST });
  await closeFirst(page);
  await press(page, 'Batal');
  await expect(cards(page)).toHaveCount(5);

  await control('POST replies', { mode: 116, status: 400, body: { error: '1', errors: 'Server sibuk' } });
  await openTab(page, 'Riwayat');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Coba Lagi', exact: true })).toBeHidden();
  expect(await requests({ mode: 'trade-close' })).toHaveLength(1);
});

test('a quick trade that still waits for its price ends with its chart', async ({
  page,
  signInAs,
  control,
  requests,
}) => {
  await signInAs('demo');
  await openTicket(page);
  await button(page, 'Grafik').click();
  await button(page, 'Buy').click();
  await control('POST replies', { mode: 'price', delay: 6000 });
  const price = nextCall(page, 'price');
  await press(page, 'Saya Setuju');
  await price;
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.goBack();
  await press(page, 'Kembali');
  await expect(page.getByText(/Order tidak dikirim/)).toBeVisible();
  await (await price).response();
  await nextCall(page, 'price');
  expect(await requests({ mode: 100 })).toEqual([]);
});
