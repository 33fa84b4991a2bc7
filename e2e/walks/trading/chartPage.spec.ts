import type { Page } from '@playwright/test';
import type { TradeOrder } from '@/model/market';
import { DRAWING_TOOLS, INDICATORS } from '../../../broker/chart/tools';
import { TIME_FRAMES } from '../../../broker/market/bars';
import { expect, test } from '../../app';
import { centreOf, dragMouse, openChartPage, swipe } from '../../chartPage';

test.use({ hasTouch: true, viewport: { width: 360, height: 480 } });

const QUERY = 'symbol=EURUSD&res=30&showheader=1&showtoolbar=1&mode=v2&charttype=1&theme=Dark';
const ORDERS = [
  { ticket: 1, cmd: 'buy', volume: '0.10', open_price: '1.08500', SL: '1.08350', TP: '1.08700' },
  { ticket: 2, cmd: 'sell limit', volume: '0.20', open_price: '1.08600', SL: '0', TP: '0' },
] as TradeOrder[];

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const ohlc = (page: Page) => page.getByRole('group', { name: 'Harga' });

test.beforeEach(({ control }) => control('PUT quotes/EURUSD', { bid: 1.085, ask: 1.08512 }));

test('every time frame and chart type ends at the live quote', async ({ page, origin, control }) => {
  const { post, errors } = await openChartPage(page, origin, QUERY);
  const bars = new Set<string>();
  for (const payload of TIME_FRAMES) {
    const polled = page.waitForResponse(new RegExp(`res=${payload}&from=`));
    await post({ event: 'change_interval', payload });
    await polled;
    await expect(ohlc(page)).toContainText('C 1.08500');
    bars.add(await ohlc(page).innerText());
  }
  // At midnight most time frames begin a new bar, and show the same one for a minute.
  expect(bars.size).toBeGreaterThan(1);

  await control('PUT quotes/EURUSD', { bid: 1.0911, ask: 1.0912 });
  await expect(ohlc(page)).toContainText('C 1.09110');
  const traded = (await ohlc(page).textContent())!;
  await post({ event: 'change_bar', payload: 8 }, { event: 'theme', payload: 'Light' });
  await expect(ohlc(page)).not.toHaveText(traded);
  for (const payload of [0, 2, 3, 1] as const) await post({ event: 'change_bar', payload });
  await expect(ohlc(page)).toContainText('C 1.09110');
  await expect(page.locator('body')).toHaveCSS('background-color', 'rgb(255, 255, 255)');
  expect(errors).toEqual([]);
});

test('pinching and panning reach older bars', async ({ page, origin, requests }) => {
  await openChartPage(page, origin, QUERY);
  const at = (x: number) => ({ x, y: 250 });
  for (let pinches = 0; pinches < 4; pinches++) await swipe(page, [at(40), at(130)], [at(260), at(170)]);
  for (let pans = 0; pans < 5; pans++) await swipe(page, [at(20), at(290)]);
  // Without pinching these pans would cover less than half of the first bars.
  await expect
    .poll(async () => JSON.stringify(await requests({ path: '/chart/bars' })))
    .toContain('"before"');
  await button(page, 'Ke harga terakhir').click();
  await expect(button(page, 'Ke harga terakhir')).toBeHidden();
});

test('the chart comes back after its prices could not be read', async ({ page, origin, control }) => {
  await openChartPage(page, origin, QUERY);
  await control('POST replies', { path: '/chart/bars', status: 500, times: 2 });
  await expect(page.getByRole('status')).toHaveText('Menghubungkan kembali…');
  await control('PUT quotes/EURUSD', { bid: 1.0861, ask: 1.0862 });
  await expect(ohlc(page)).toContainText('C 1.08610');
  await expect(page.getByRole('status')).toBeHidden();
});

test('every indicator of the catalogue has values', async ({ page, origin }) => {
  const { post, errors } = await openChartPage(page, origin, QUERY);
  for (const { value } of INDICATORS) {
    await post({ event: 'indicator_tools', payload: value });
    await expect(page.locator('.study > span', { hasText: /\d/ }).first(), value).toBeAttached();
    await button(page, `Hapus ${value}`).click();
    await expect(page.locator('.study')).toHaveCount(0);
  }
  expect(errors).toEqual([]);
});

test('every drawing tool draws, and drawings and indicators are restored', async ({ page, origin }) => {
  const { post, told, errors } = await openChartPage(page, origin, QUERY);
  for (const [index, { value }] of DRAWING_TOOLS.entries()) {
    await post({ event: 'drawing_tools', payload: value });
    const points = [0, 1, 2].map((step) => ({ x: 60 + step * 70, y: 100 + index * 15 + (step % 2) * 60 }));
    if (value === 'brush') await swipe(page, [points[0]!, points[1]!]);
    for (const { x, y } of points)
      if (await button(page, 'Batal').isVisible()) await page.touchscreen.tap(x, y);
    expect((await told('create_drawing')).at(-1)?.data).toBe(value);
  }
  await button(page, 'Merah').tap();
  await post({ event: 'indicator_tools', payload: 'MA' }, { event: 'indicator_tools', payload: 'RSI' });
  await button(page, 'Ubah RSI 14').tap();
  await page.getByLabel('Periode').fill('9');
  await button(page, 'Simpan').tap();
  await post({ event: 'hide_all' }, { event: 'request_drawing_indicator', payload: 1 });
  await expect(button(page, 'Ubah RSI 9')).toBeHidden();
  const { payload } = (await told('receive_drawing_indicator'))[0]!;
  expect(payload.payloadDrawing).toHaveLength(DRAWING_TOOLS.length);

  await page.reload();
  const drawing = JSON.stringify(payload.payloadDrawing);
  const load = { event: 'load_chart_v2', payload: { drawing, indicator: payload.payloadIndicator } } as const;
  await post(load, load);
  await expect.poll(() => told('finish_load_chart')).toHaveLength(2);
  await expect(button(page, 'Ubah RSI 9')).toBeVisible();
  expect(await told('read_have_drawing')).toHaveLength(DRAWING_TOOLS.length);
  await post({ event: 'request_drawing_indicator', payload: 1 }, 'request_chart');
  expect((await told('receive_drawing_indicator'))[0]!.payload).toEqual(payload);
  expect((await told('chart_retrieved'))[0]!.payload).toEqual(payload.payloadDrawing);

  await post({ event: 'remove_all' }, 'request_chart');
  expect((await told('chart_retrieved'))[1]!.payload).toEqual([]);
  expect((await told('receive_indicator')).at(-1)!.payload).toEqual({
    bottomIndicator: [],
    upperIndicator: [],
  });
  expect(errors).toEqual([]);
});

test('a drawing moves only once it is selected', async ({ page, origin }) => {
  const { post, told } = await openChartPage(page, origin, QUERY);
  const drawn = async () => {
    await post('request_chart');
    return (await told('chart_retrieved')).at(-1)!.payload;
  };
  await post({ event: 'drawing_tools', payload: 'horizontalStraightLine' });
  await page.touchscreen.tap(100, 200);
  await button(page, 'Selesai').tap();
  const first = await drawn();
  await swipe(page, [
    { x: 200, y: 200 },
    { x: 200, y: 260 },
  ]);
  expect(await drawn()).toEqual(first);

  await expect(async () => {
    await page.touchscreen.tap(200, 210);
    await expect(button(page, 'Selesai')).toBeVisible({ timeout: 700 });
  }).toPass();
  await swipe(page, [
    { x: 200, y: 205 },
    { x: 200, y: 260 },
  ]);
  expect(await drawn()).not.toEqual(first);
  await button(page, 'Hapus').tap();
  expect(await drawn()).toEqual([]);
});

test('taps on order lines and on a price reach the app', async ({ page, origin }) => {
  const { post, told } = await openChartPage(page, origin, QUERY);
  await post({ event: 'show_all_sltp', payload: ORDERS });
  await page.touchscreen.tap(240, 300);
  const pick = button(page, /^Pending Order di/);
  await expect(pick).toBeVisible();
  const price = Number(await pick.innerText());
  await pick.tap();
  expect(await told('request_order')).toMatchObject([{ price }]);

  await button(page, 'Hapus Stop Loss 1').tap();
  expect(await told('close_sltp_multiple')).toMatchObject([{ type: 'SL', data: ORDERS[0] }]);
  await button(page, 'Hapus Order 2').tap();
  expect(await told('close_order')).toMatchObject([{ data: ORDERS[1], price: '1.08600', lot: '0.20' }]);
  await button(page, 'Order 2 di 1.08600').tap();
  expect(await told('edit_order')).toMatchObject([{ data: ORDERS[1] }]);
  await expect(button(page, /^Order 1/)).toBeHidden();

  await post({ event: 'normalizeStyleOrder', data: { allData: { payload: ORDERS }, blurActive: false } });
  await expect(button(page, /^Order 1/)).toBeVisible();
  await expect(button(page, /^Stop Loss 1/)).toBeHidden();
  await post({ event: 'initial_show_all_sltp', payload: ORDERS });
  await button(page, /^Stop Loss 1/).tap();
  expect(await told('edit_sltp')).toMatchObject([{ data: ORDERS[0], price: '1.08500' }]);
});

for (const [hand, drag] of [
  ['finger', (page: Page, ...points: Parameters<typeof swipe>[1]) => swipe(page, points)],
  ['mouse', dragMouse],
] as const) {
  test(`levels are dragged by ${hand}`, async ({ page, origin }) => {
    const { post, told } = await openChartPage(page, origin, QUERY);
    const stopLoss = button(page, /^Stop Loss 1/);
    const lastMove = async () => (await told('move_sltp')).at(-1)?.data;
    await post({ event: 'show_all_sltp', payload: ORDERS });

    // While no sheet is open, a drag asks the app for one, and sends the level once the sheet is there.
    let from = await centreOf(stopLoss);
    await drag(page, from, { ...from, y: from.y + 30 });
    expect(await told('edit_sltp')).toHaveLength(1);
    expect(await lastMove()).toBeUndefined();
    await post({ event: 'change_value_sltp', data: { sl: '1.08350', tp: '1.08700' } });
    await expect.poll(lastMove).toMatchObject({ tp: 1.087 });
    const first = Number((await lastMove())!.sl);
    expect(first).toBeLessThan(1.0835);
    await expect(stopLoss).toHaveAccessibleName(`Stop Loss 1 di ${first.toFixed(5)}`);

    // Drags the line itself, and lets go outside the price area. A pan afterwards moves no level.
    from = { ...(await centreOf(stopLoss)), x: 250 };
    await drag(page, from, { x: 350, y: 478 });
    expect(Number((await lastMove())!.sl)).toBeLessThan(first);
    const moves = await told('move_sltp');
    await drag(page, { x: 200, y: 30 }, { x: 260, y: 50 });
    expect(await told('move_sltp')).toEqual(moves);

    await post({ event: 'normalizeStyleOrder', data: { allData: { payload: ORDERS }, blurActive: false } });
    await expect(stopLoss).toHaveAccessibleName('Stop Loss 1 di 1.08350');
  });
}

test('each of ten crowded orders can be opened and closed, and a drawing over them gets its taps', async ({
  page,
  origin,
}) => {
  const { post, told } = await openChartPage(page, origin, QUERY);
  const orders = Array.from({ length: 10 }, (_, index) => {
    const open_price = (1.0848 + index * 0.00004).toFixed(5);
    return { ...ORDERS[0]!, ticket: 11 + index, open_price };
  });
  const all = button(page, /^Lihat \d+ order/);
  const restore = { allData: { payload: orders }, blurActive: false } as const;
  await post({ event: 'show_all_sltp', payload: orders });
  for (const order of orders) {
    await all.tap();
    await button(page, new RegExp(`^Order ${order.ticket}`)).tap();
    expect((await told('edit_order')).at(-1)).toMatchObject({ data: order });
    await post({ event: 'normalizeStyleOrder', data: restore });
  }

  // The second tap of a double tap falls on the list.
  const { x, y } = await centreOf(all);
  await page.touchscreen.tap(x, y);
  await page.touchscreen.tap(x, y);
  await button(page, 'Tutup Order 15').tap();
  expect(await told('edit_order')).toHaveLength(orders.length);
  expect(await told('close_order')).toMatchObject([{ data: { ticket: 15 } }]);

  await post({ event: 'drawing_tools', payload: 'horizontalStraightLine' });
  await page.touchscreen.tap(x, y);
  expect(await told('create_drawing')).toHaveLength(1);
  await button(page, 'Selesai').tap();
  await all.tap();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test("a signal's order follows its sheet, and its entry can be dragged once it is pending", async ({
  page,
  origin,
}) => {
  const { post, told } = await openChartPage(page, origin, QUERY);
  const levels = { SL: 1.08, stopLoss: 1.08, TP: 1.09, takeProfit: 1.09, entry: 1.084, open_price: 1.084 };
  const names = { potential: 'buy', cmd: 'buy', symbol: 'EURUSD', symbol_map: 'EUR/USD' };
  await post(
    {
      event: 'order_signal',
      payload: { allData: ORDERS, singelData: { ...levels, ...names, isPending: false, volume: 0.1 } },
    },
    { event: 'update_lot', payload: '0.5' },
  );
  await expect(button(page, 'Order baru di 1.08512')).toHaveText('BUY 0.5');
  await post({ event: 'toogle_signal_order', payload: { type: 'show', SL: 1.08, TP: 0 } });
  await expect(button(page, /^Take Profit baru/)).toBeHidden();
  const from = await centreOf(button(page, 'Order baru di 1.08400'));
  await swipe(page, [from, { ...from, y: from.y + 40 }]);
  expect(Number((await told('move_pending_order')).at(-1)!.data.price)).toBeLessThan(1.084);
  await post({ event: 'change_value_order', payload: { newValue: 0 } });
  await expect(button(page, 'Order baru di 1.08512')).toBeVisible();
  await post({ event: 'remove_signal' });
  await expect(button(page, /baru/)).toHaveCount(0);
  await expect(button(page, /^Order 1/)).toBeVisible();
});
