import type { Locator, Page } from '@playwright/test';
import { centreOf } from '../chartPage';
import { chartFrame } from '../find';
import { openPage } from '../openPage';
import type { ClientName } from '../signIn';
import { type Camera, card } from './camera';

export interface Scene {
  client: ClientName;
  take: (camera: Camera, page: Page, find: Finders) => Promise<unknown>;
}

type Finders = ReturnType<typeof createFinders>;

export const createFinders = (page: Page) => {
  const shown = (locator: Locator) => locator.filter({ visible: true }).first();
  const role = (kind: Parameters<Page['getByRole']>[0]) => (name: string | RegExp) =>
    shown(page.getByRole(kind, { name, exact: true }));
  return {
    button: role('button'),
    tab: role('tab'),
    toggle: role('switch'),
    field: role('textbox'),
    text: (text: string | RegExp) => shown(page.getByText(text, { exact: true })),
    id: (testId: string) => shown(page.getByTestId(testId)),
    line: (name: RegExp) => chartFrame(page).getByRole('button', { name }).first(),
  };
};

const scrollTo = (element: Locator, block: ScrollLogicalPosition = 'center') =>
  element.evaluate((node, to) => node.scrollIntoView({ block: to }), block);

/** The part of the page that a clip shows. */
const strip = (y: number) => ({ x: 0, y: Math.round(y), width: 360, height: 330 });

const openProduct = (page: Page, symbol: string, activeTabIndex = 0) =>
  openPage(page, 'symbolDetail', {
    symbolId: symbol,
    productId: symbol,
    productSymbol: symbol,
    activeTabIndex,
    refreshId: 'new',
  });

/** The scenes for the tours' pictures, by page. */
export const scenes: Record<string, Scene> = {
  home: {
    client: 'demo',
    take: async ({ cut }, page, { tab, text }) => {
      await scrollTo(text('Trading Signal QIVA'));
      await cut('tour_signal', [card(text('Trading Signal QIVA'))]);
      await scrollTo(page.getByRole('heading', { name: 'Top Mover' }), 'start');
      await cut('tour_top_mover', [card(page.getByRole('heading', { name: 'Top Mover' }))]);
      await tab('Lainnya').click();
      await cut('create_live_account', [page.getByTestId('btn_create_live')], 0, 0);
    },
  },
  orders: {
    client: 'live',
    take: async ({ cut }, _, { button, tab }) => {
      await tab('Order').click();
      await button(/Harga Entry/).click();
      await cut('order_buttons', [button('Ubah Order'), button('Close Order')], 8, 8);
    },
  },
  product: {
    client: 'demo',
    take: async ({ cut }, page) => {
      await openProduct(page, 'EURUSD', 1);
      const gauge = page.locator('iframe:not([title=Grafik])');
      const score = page.getByRole('heading', { name: 'Sentiment Score' });
      await gauge.contentFrame().getByRole('img').waitFor();
      const chart = page.getByRole('button', { name: 'Perbesar grafik' });
      await scrollTo(chart, 'end');
      await cut('signal_chart', [chart], 6, 6);
      await scrollTo(score);
      await cut('sentiment', [card(score)]);
    },
  },
  ticket: {
    client: 'demo',
    take: async ({ cut }, page, { button, field, text, toggle }) => {
      await openPage(page, 'tradeScreen', { symbolId: 'EURUSD' });
      const bid = Number(await text(/^1\.\d{5}$/).innerText());
      for (const [name, distance] of [
        ['Take Profit', 0.005],
        ['Stop Loss', -0.003],
      ] as const) {
        await toggle(name).click();
        await field(name).fill((bid + distance).toFixed(5));
        await field(name).blur();
      }
      await scrollTo(text('Estimated Loss Value'));
      await cut('tp_sl_cards', [toggle('Take Profit'), card(text('Estimated Loss Value'))], 10);
      await button('Lihat Grafik').click();
      await page.frameLocator('iframe').locator('canvas').first().waitFor();
      await scrollTo(page.locator('iframe'), 'end');
      await page.waitForTimeout(5000);
      await cut('trade_tick_chart', [page.locator('iframe')]);
    },
  },
  chart: {
    client: 'demo',
    take: async ({ cut, film }, page, { button, field, line, toggle }) => {
      await openProduct(page, 'USDCAD');
      const bid = Number((await button(/^SELL.*\d/).innerText()).match(/[\d.]+/));
      await button(/^SELL/).click();
      await button('Pengaturan Lainnya').click();
      for (const [name, distance] of [
        ['Take Profit', -0.0008],
        ['Stop Loss', 0.0009],
      ] as const) {
        await toggle(name).click();
        await field(`Harga ${name}`).fill((bid + distance).toFixed(5));
      }
      await button('KONFIRMASI SELL').click();
      await button('Saya Setuju').click();
      await page.getByRole('alert').getByRole('button').click();
      await cut('open_sell', [line(/^Order/)], 4);
      await cut('stop_loss_take_profit', [line(/^Stop Loss/), line(/^Take Profit/)], 4);

      const middle = (await centreOf(line(/^Order/))).y;
      await film('edit_order', strip(Math.max(80, middle - 220)), async ({ drag, tap }) => {
        await tap(line(/^Stop Loss/));
        await page.getByRole('alert').getByRole('button').click();
        await drag(line(/^Stop Loss/), -40);
        await drag(line(/^Take Profit/), 15);
      });
      await button('BATAL').click();
    },
  },
  oneClickTrading: {
    client: 'demo',
    take: async ({ cut }, page, { button, field, toggle }) => {
      await openProduct(page, 'USDCAD');
      await toggle('One Click Trading').click();
      await page.getByRole('checkbox').click();
      await button('Aktifkan Fitur One Click Trading').click();
      await field('Lot').waitFor();
      await page.getByRole('alert').waitFor({ state: 'hidden', timeout: 15_000 });
      await cut('card_one_click_trade', [button(/^SELL/)], 8);
    },
  },
  signalOrder: {
    client: 'demo',
    take: async ({ film }, page, { button, line, toggle }) => {
      await openProduct(page, 'GBPUSD', 1);
      await button(/^Eksekusi/).click();
      await line(/^Stop Loss/).waitFor();
      await page.getByRole('alert').waitFor({ state: 'hidden', timeout: 15_000 });
      await film('signal_sl_tp', strip(68), async ({ drag }) => {
        await drag(line(/^Stop Loss baru/), 25);
        await drag(line(/^Take Profit baru/), -25);
      });
      await button('Perbesar').click();
      await page.waitForTimeout(700);
      await film('bottomsheet', strip(142), async ({ tap }) => {
        await tap(button(/^Tambah/));
        await tap(toggle('Pending Order'));
        await tap(toggle('Atur Tanggal Kedaluwarsa'));
      });
    },
  },
  signals: {
    client: 'demo',
    take: async ({ cut }, page, { id, tab }) => {
      await openPage(page, 'SignalScreen');
      await cut('category_signal', [tab('Semua Sumber')], 12);
      await openPage(page, 'TopVolume');
      await cut('trending_product', [id('trending')], 6, 6);
    },
  },
  deposit: {
    client: 'live',
    take: async ({ cut }, page, { id, text }) => {
      await openPage(page, 'DepositScreen');
      const wallet = card(text('E-Wallet'));
      await cut('deposit_methods', [id('btn_Virtual_account_enable'), wallet], 6, 6);
      await cut('deposit_e_wallet', [wallet], 0, 0);
    },
  },
  education: {
    client: 'demo',
    take: async ({ cut }, page, { button }) => {
      await openPage(page, 'Academic');
      await cut('search_filter', [button('Filter')], 12);
    },
  },
};
