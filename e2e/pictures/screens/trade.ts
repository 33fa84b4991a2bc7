import type { Page } from '@playwright/test';
import { flip } from '../../find';
import type { Screen } from '../screen';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const shown = (page: Page, text: string | RegExp) => page.getByText(text).last().waitFor();

const ticket = (state: string, params: object, steps?: Screen['steps']): Screen => ({
  page: 'tradeScreen',
  state,
  client: 'demo',
  params: { symbolId: 'EURUSD', ...params },
  prepare: (control) => control('PUT quotes/EURUSD', { bid: 1.1, ask: 1.10012 }),
  steps: async (page, control) => {
    await shown(page, 'Take Profit');
    await steps?.(page, control);
  },
});

const order = async (page: Page) => {
  await press(page, 'ORDER SEKARANG');
  await press(page, 'Saya Setuju');
};

/** The modal of one of the live client's orders. */
const modal = (state: string, list: 'Open' | 'Pending', card: number, steps?: Screen['steps']): Screen => ({
  page: 'Order',
  state: `trade ${state}`,
  client: 'live',
  steps: async (page, control) => {
    await page.getByRole('tab', { name: list }).click();
    const cards = page.getByRole('button', { name: list === 'Open' ? 'Harga Entry' : /Lot.*Harga Entry/ });
    await cards.nth(card).click();
    await press(page, list === 'Open' ? 'Close Order' : 'Hapus Order');
    await steps?.(page, control);
  },
});

const closeBy = (page: Page) => page.getByRole('radio', { name: 'Close By' }).click();
const close = async (page: Page) => {
  await press(page, /^TUTUP|^CLOSE BY/);
  await press(page, 'Saya Setuju');
};

const profitCard = (contentBG: number, demoAccount: boolean): Screen => ({
  page: 'OrderShareProfit',
  state: `trade ${contentBG}`,
  client: 'demo',
  params: {
    contentBG,
    demoAccount,
    action: 'share',
    data: {
      symbol: 'XAUUSD',
      profit: demoAccount ? '12.50' : '1204350.25',
      'close time': '2026.09.05 21:30:00',
    },
  },
  steps: (page) => page.getByRole('button', { name: 'Tutup' }).waitFor(),
});

export const screens: Screen[] = [
  ticket('new', {}),
  { ...ticket('loading', {}), silent: /"mode":"price"/, steps: (page) => shown(page, 'Quantity') },
  ticket('pending', { symbolId: 'DJ' }, async (page) => {
    await flip(page, 'Pending Order');
    await flip(page, 'Use Expiration Date');
    await page.mouse.wheel(0, 150);
  }),
  ticket('levels', {}, async (page) => {
    await press(page, 'Average Daily Range');
    await flip(page, 'Take Profit');
    await flip(page, 'Stop Loss');
    await page.getByRole('textbox', { name: 'Take Profit' }).fill('1.11');
    await shown(page, 'Estimated Loss Value');
    await page.mouse.wheel(0, 5000);
  }),
  ticket('signal', {
    status: 'potential_sell',
    entry: '1.1',
    stopLoss: '1.105',
    takeProfit: '1.09',
    signal_id: 1,
  }),
  ticket(
    'edit',
    {
      type: 'edit-order',
      ticket: 1,
      cmd: 'buy',
      volume: '1',
      openPrice: '1.099',
      stopLoss: '1.097',
      reason: '1',
    },
    (page) => page.frameLocator('iframe').locator('canvas').first().waitFor(),
  ),
  ticket('disclaimer', {}, (page) => press(page, 'ORDER SEKARANG')),
  { ...ticket('waiting', {}, order), silent: /"mode":100/ },
  ticket('placed', {}, (page) => order(page).then(() => shown(page, 'berhasil dibuat'))),
  modal('close', 'Open', 0),
  modal('close by', 'Open', 3, closeBy),
  modal('hedges', 'Open', 3, (page) => closeBy(page).then(() => press(page, /^#\d+ BUY/))),
  modal('closed', 'Open', 3, async (page) => {
    await closeBy(page);
    await close(page);
    await shown(page, 'berhasil ditutup');
  }),
  modal('close failed', 'Open', 1, async (page, control) => {
    await control('POST replies', {
      mode: 'trade-close',
      status: 400,
      body: { error: '1', is_connection_failed: true },
    });
    await close(page);
    await shown(page, 'Close Order gagal');
  }),
  modal('delete', 'Pending', 1),
  profitCard(1, true),
  profitCard(2, true),
  profitCard(3, false),
  { page: 'Trade', state: 'trade sample', client: 'demo' },
  { page: 'EditOrder', state: 'trade sample', client: 'demo', params: { index: 0 } },
];
