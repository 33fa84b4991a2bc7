import type { Page } from '@playwright/test';
import { chartFrame, flip, press } from '../../find';
import type { Screen } from '../screen';

const line = (page: Page, name: RegExp) => chartFrame(page).getByRole('button', { name }).first();
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name }).waitFor();

/** The chart tab, once its tools work and its orders are drawn. */
const chart = (state: string, steps?: Screen['steps'], symbol = 'EURUSD'): Screen => ({
  page: 'symbolDetail',
  state: `chart ${state}`,
  client: 'live',
  params: { symbolId: symbol, productId: symbol, productSymbol: symbol },
  steps: async (page, control) => {
    await line(page, /^Order/).waitFor();
    await steps?.(page, control);
  },
});

const openSettings = async (page: Page) => {
  await press(page, /^BUY/);
  await press(page, 'Pengaturan Lainnya');
  for (const name of ['Take Profit', 'Stop Loss']) await flip(page, name);
};
const editLevels = async (page: Page) => {
  await chartFrame(page).getByRole('button').filter({ hasText: 'BUY' }).click();
  await press(page, /^Ubah/);
  await sheet(page, 'Ubah Order');
};
const inLight = (steps?: (page: Page) => Promise<unknown>) => async (page: Page) => {
  await press(page, 'Mode Terang');
  await steps?.(page);
};
const close = async (page: Page) => {
  await line(page, /^Tutup Order/).click();
  await page.getByRole('button', { name: 'TUTUP DENGAN' }).waitFor();
};
const agree = async (page: Page) => {
  await flip(page, 'One Click Trading');
  await page.getByRole('checkbox').click();
};

export const screens: Screen[] = [
  chart('night'),
  chart('light', inLight()),
  { ...chart('loading'), silent: /\/chart\?/, steps: undefined },
  chart('agreement', agree),
  chart(
    'one-click',
    async (page) => {
      await agree(page);
      await press(page, 'Aktifkan Fitur One Click Trading');
      await page.getByRole('textbox', { name: 'Lot' }).waitFor();
    },
    'DJ',
  ),
  chart('types', (page) => press(page, 'Tipe Grafik')),
  chart('indicators', async (page) => {
    await press(page, 'Indikator');
    await page.getByRole('checkbox').first().click();
  }),
  chart(
    'drawing tools',
    inLight((page) => press(page, 'Drawing')),
  ),
  chart('new order', (page) => press(page, /^SELL/)),
  chart('order settings', openSettings),
  chart(
    'pending order',
    inLight(async (page) => {
      await openSettings(page);
      for (const name of ['Pending Order', 'Atur Tanggal Kedaluwarsa']) await flip(page, name);
    }),
  ),
  chart('picked level', async (page) => {
    // To the right of the orders' labels, which would take the tap.
    await page.mouse.click(240, 260);
    await line(page, /^Pending Order di/).click();
  }),
  chart('choices', async (page) => {
    await line(page, /^Order/).click();
    await sheet(page, 'Kelola Order');
  }),
  chart('edit', editLevels),
  chart(
    'edit pending',
    async (page) => {
      await editLevels(page);
      await page.getByRole('button', { name: 'Perbesar' }).click();
      await press(page, 'Average Daily Range');
    },
    'GBPUSD',
  ),
  chart('leaving', async (page) => {
    await editLevels(page);
    await press(page, 'Kembali');
  }),
  chart('close', close, 'DJ'),
  chart('close light', inLight(close)),
  chart('delete', (page) => line(page, /^Hapus Order/).click(), 'GBPUSD'),
  chart('remove level', async (page) => {
    await press(page, 'Jangka Waktu 30m');
    await press(page, '1 Week');
    await line(page, /^Hapus Stop Loss/).click();
  }),
  chart('signal', async (page) => {
    await page.getByRole('tab', { name: 'Info Produk' }).click();
    await press(page, /^Eksekusi/);
    await sheet(page, 'Order Baru');
  }),
  chart('attribution', (page) => page.getByRole('link').click()),
];
