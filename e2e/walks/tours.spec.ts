import type { Page } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import { expect, test } from '../app';
import { centreOf } from '../chartPage';
import { comeBack, comeBackAs } from '../comeBack';
import { openPage } from '../openPage';
import { chooseAccount, onboarded, sendLogin, typePin } from '../signIn';
import { createFinders } from '../tours/scenes';

const tourOn = (page: Page) => page.getByRole('dialog', { name: 'Tur Aplikasi' });

/** Goes through the tour that opens, and leaves a picture of each step in `pictures/tours/`. */
const follow = async (page: Page, name: string, steps: number) => {
  const tour = tourOn(page);
  const { width, height } = page.viewportSize()!;
  for (let step = 1; step <= steps; step++) {
    if (steps > 1) await expect(tour.getByLabel(`Langkah ${step} dari ${steps}`)).toBeVisible();
    await expect(tour.getByRole('heading')).toBeInViewport({ ratio: 0.99 });
    for (const part of [tour.getByTestId(/^tour_/).first(), ...(await tour.getByRole('button').all())])
      await expect(part, `${name} ${step}`).toBeInViewport({ ratio: 0.99 });
    await page.screenshot({ path: `pictures/tours/${width}x${height}/${name} ${step}.png` });
    await tour.getByRole('button', { name: step < steps ? 'Lanjut' : /Selesai|Mengerti/ }).click();
  }
  await expect(tour).toBeHidden();
};

for (const [width, height] of [
  [320, 568],
  [360, 640],
  [412, 915],
] as const)
  test(`after a reset every tour comes again, and fits ${width} × ${height}`, async ({ page, signInAs }) => {
    test.setTimeout(240_000);
    page.setDefaultTimeout(15_000);
    const { button, line, tab } = createFinders(page);
    const back = () => button('Kembali').click();
    await page.setViewportSize({ width, height });
    await signInAs('live');
    await openPage(page, 'settings');
    await button('Reset').click();
    await button('Tidak perlu. Saya sudah paham.').click();
    await back();
    await follow(page, 'home', 6);
    await expect(button('Signal'), 'Home is back at its top').toBeInViewport();

    for (const [name, steps] of [
      ['Lainnya', 8],
      ['Pasar', 3],
      ['Order', 2],
    ] as const) {
      await tab(name).click();
      await follow(page, name.toLowerCase(), steps);
    }
    for (const [name, steps, params] of [
      ['MyAccount', 2],
      ['SignalScreen', 3],
      ['TopVolume', 1],
      ['DepositScreen', 4],
      ['Academic', 4],
      ['reward', 2],
      ['tradeScreen', 4, { symbolId: 'EURUSD' }],
    ] as const) {
      await openPage(page, name, params);
      await follow(page, name, steps);
      await back();
    }

    await tab('Trade').click();
    await follow(page, 'chart', 6);
    // A tap on the chart is lost until the tour has gone.
    await tab('Grafik').click({ trial: true });
    await line(/^Order/).click();
    await button(/^Ubah/).click();
    await follow(page, 'chart edit', 1);
    await button('BATAL').click();
    await tab('Info Produk').click();
    await follow(page, 'product', 3);
    await button(/^Eksekusi/).click();
    await follow(page, 'chart signal', 2);
  });

const signInFirstTime = async (page: Page, origin: string) => {
  const { email, password, pin } = LOGINS.live;
  await comeBack(page, origin, { generalReducer: { viewPrelogin: true } });
  await page.goto(origin);
  await sendLogin(page, email, password);
  await typePin(page, pin);
  await chooseAccount(page, '700201');
};

test('a first sign-in in a wide window: the offer, the notice, the Home tour, and a measured one', async ({
  page,
  origin,
}) => {
  const { button, tab } = createFinders(page);
  await page.setViewportSize({ width: 1280, height: 800 });
  await signInFirstTime(page, origin);

  await button('Tidak perlu. Saya sudah paham.').click();
  await button('Mengerti').click();
  await button('Lewati').click();
  await tab('Pasar').click();
  await button('Lewati').click();
  await tab('Beranda').click();
  await openPage(page, 'MyAccount');
  await expect(tourOn(page)).toContainText('Informasi nomor akun');
  await button('Lanjut').click();
  await expect(button('Selesai')).toBeVisible();
  const menu = await centreOf(page.getByLabel('Menu akun 700201'));
  const spotlight = await centreOf(page.getByTestId('tour_spotlight'));
  expect(Math.hypot(spotlight.x - menu.x, spotlight.y - menu.y)).toBeLessThan(2);
});

test('whoever comes to change an order gets the chart tour after the sheet', async ({ page, signInAs }) => {
  const { button, tab } = createFinders(page);
  await signInAs('live', { tours: ['CHART_TUTORIAL', 'EDIT_CHART_TUTORIAL'] });
  await tab('Order').click();
  await page.getByRole('button', { name: 'Harga Entry' }).last().click();
  await button('Ubah Order').click();
  await expect(tourOn(page)).toContainText('Ubah Stop Loss & Take Profit Lebih Mudah');
  await button('Selesai').click();
  await button('BATAL').click();
  await expect(tourOn(page)).toContainText('Temukan detail produk pilihan');
});

test('the second tap of a double tap on "Lewati" presses nothing on the page', async ({ page, signInAs }) => {
  await signInAs('live', { tours: ['MARKET_TOUR'] });
  const { button, tab } = createFinders(page);
  await tab('Pasar').click();
  await page.getByText('Gold').filter({ visible: true }).first().waitFor();
  await button('Lewati').click({ trial: true });
  const { x, y } = await centreOf(button('Lewati'));
  await page.mouse.dblclick(x, y, { delay: 50 });
  await expect(tourOn(page)).toBeHidden();
  await tab('Beranda').click();
});

test('a tour stays through a press of the back button, and comes again after a link or a restart cut it short', async ({
  page,
  origin,
  control,
}) => {
  const { button, tab } = createFinders(page);
  const { email, password } = LOGINS.demo;
  const { authorizationReducer, generalReducer } = onboarded(['HOME_TUTORIAL', 'ORDER_TOUR']);
  const videoAgreeBottomSheet = { popupStatus: 'shown' };
  await comeBackAs(page, origin, email, password, {
    authorizationReducer,
    generalReducer: { ...generalReducer, videoAgreeBottomSheet },
  });
  await page.goto(origin);
  await tab('Pasar').click();
  await tab('Beranda').click();
  await expect(tourOn(page)).toContainText('Informasi dana akun Anda');
  await button('Lanjut').click();
  await page.goBack();
  await expect(tourOn(page)).toContainText('Quick Links');

  await control('POST link', { url: 'kzap://news' });
  await expect(tourOn(page)).toBeHidden();
  await page.goBack();
  await expect(tourOn(page)).toContainText('Informasi dana akun Anda');
  await button('Lanjut').click();
  await control('POST link', { url: 'kzap://tradelist' });
  await expect(tourOn(page)).toContainText('Daftar seluruh transaksi Anda');
  await button('Lewati').click();
  await tab('Beranda').click();
  await expect(page.getByTestId('tour_spotlight')).toBeInViewport({ ratio: 1 });
});

test('an open question about notifications hides nothing of Home, and a late answer leaves the tour on screen alone', async ({
  page,
  origin,
}) => {
  const { button, tab } = createFinders(page);
  await page.addInitScript(() => {
    Notification.requestPermission = () =>
      new Promise((resolve) => addEventListener('answer', () => resolve('denied')));
  });
  await signInFirstTime(page, origin);
  await button('Tidak perlu. Saya sudah paham.').click();
  await button('Mengerti').click();
  await expect(page.getByText('Pro Tips')).toBeVisible();
  await tab('Order').click();
  await expect(tourOn(page)).toBeVisible();
  await page.evaluate(() => dispatchEvent(new Event('answer')));
  await button('Lanjut').click();
  await expect(tourOn(page)).toContainText('Ingin mengelola transaksi Anda?');
  await button('Selesai').click();
  await tab('Beranda').click();
  await expect(tourOn(page)).toContainText('Informasi dana akun Anda');
});
