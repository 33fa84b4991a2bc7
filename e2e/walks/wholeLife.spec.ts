import type { Page } from '@playwright/test';
import { expect, test } from '../app';
import { openEntry, openSimpleAccount } from '../application';
import { comeBack } from '../comeBack';
import { openTab, press, shownText } from '../find';
import { enterCode, fillTransfer, fillWithdrawal, sendTransfer, sendWithPin } from '../funds';
import { chooseAccount, onboarded, typePin } from '../signIn';
import { createPin, fillSignUp } from '../signUp';
import { fillSupportTicket } from '../support';

const PIN = '246813';
const ACCOUNT = '700501';

const toDashboard = (page: Page) =>
  expect(async () => {
    const home = page.getByRole('tab', { name: 'Beranda' });
    if (await home.isHidden())
      await page.getByRole('button', { name: 'Kembali' }).first().click({ timeout: 2000 });
    await expect(home).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 15_000 });

const buyOnChart = async (page: Page) => {
  await openTab(page, 'Pasar');
  await press(page, /^EUR\/USD/);
  await press(page, /^BUY/);
  await press(page, 'KONFIRMASI BUY');
  await press(page, 'Saya Setuju');
  await expect(page.getByRole('alert').filter({ hasText: /Buy 0.1 Lot EURUSD.* di 1.10020/ })).toBeVisible();
  await toDashboard(page);
};

const expectBalance = async (page: Page, balance: string) => {
  await openTab(page, 'Lainnya');
  await expect(page.getByTestId('more_balance')).toHaveText(balance);
};

test("a client's whole life, from the first start", async ({ page, origin, control, requests }) => {
  test.setTimeout(240_000);
  page.setDefaultTimeout(15_000);
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  const decide = async () => {
    await control('PUT backoffice', { held: false });
    await control('PUT backoffice', { held: true });
  };
  await control('PUT backoffice', { held: true });
  await control('PUT quotes/EURUSD', { bid: 1.1, ask: 1.1002 });

  await test.step('registers a demo account', async () => {
    // The tours have a walk of their own.
    await comeBack(page, origin, { ...onboarded(), generalReducer: { viewSignupVideo: true } });
    await page.goto(origin);
    await fillSignUp(page, 'Dewi Larasati');
    await expect(page.getByText('Anda perlu menyetujui syarat dan ketentuan QIVA')).toBeVisible();
    await page.keyboard.press('Escape');
    await page.getByRole('checkbox').check();
    await press(page, 'Buka Akun QIVA');
    await enterCode(page);
    await press(page, 'Selesai');
    await createPin(page, PIN);
  });

  await test.step('trades on the chart', () => buyOnChart(page));

  await test.step('applies for a live account, and is approved', async () => {
    await openEntry(page);
    await press(page, 'Kirim Email Verifikasi');
    await expect(page.getByText('Email verifikasi telah dikirim')).toBeVisible();
    await toDashboard(page);
    await openSimpleAccount(page);
    await press(page, 'Selesai');
    await openTab(page, 'Beranda');
    await press(page, /^Ganti akun/);
    await page.getByRole('dialog').getByRole('button', { name: ACCOUNT }).click();
    await expectBalance(page, '$0.00');
  });

  await test.step('deposits', async () => {
    await openTab(page, 'Beranda');
    await press(page, 'Deposit');
    await fillTransfer(page, /Bank Merdeka IDR/, '10000000');
    await sendTransfer(page);
    await expect(page.getByTestId('status').first()).toHaveText('Diproses');
    await decide();
    await toDashboard(page);
    await expectBalance(page, '$1,000.00');
  });

  await test.step('trades, and closes', async () => {
    await buyOnChart(page);
    await openTab(page, 'Order');
    await page.getByRole('button', { name: 'Harga Entry' }).click();
    await press(page, 'Close Order');
    await press(page, /^TUTUP DENGAN KERUGIAN/);
    await press(page, 'Saya Setuju');
    await expect(page.getByText('Order Anda berhasil ditutup')).toBeVisible();
    // The spread costs $2, and the commission $0.10: this account type's card names $1 a lot.
    await expectBalance(page, '$997.90');
    expect(await requests({ mode: 100 })).toMatchObject([{}, { body: { login: ACCOUNT } }]);
  });

  await test.step('withdraws', async () => {
    await page.getByTestId('btn_withdraw').click();
    await fillWithdrawal(page, ACCOUNT, 'Bank Merdeka', '500');
    await sendWithPin(page, PIN);
    await expect(page.getByTestId('amount_value').first()).toHaveText('USD 500.00');
    await decide();
    await toDashboard(page);
    await expectBalance(page, '$497.90');
  });

  await test.step('redeems a reward', async () => {
    await openTab(page, 'Beranda');
    await press(page, 'Rewards');
    await press(page, /^Koper Kabin/);
    await press(page, 'Tukar');
    await press(page, 'Kirim');
    await page.getByText('Alamat Pengiriman', { exact: true }).last().waitFor();
    await press(page, 'Kirim');
    await expect(page.getByText('Penukaran Reward Berhasil')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('points')).toHaveText('2.644');
    await toDashboard(page);
  });

  await test.step('asks the support', async () => {
    await openTab(page, 'Lainnya');
    await press(page, /^Tiket/);
    await press(page, 'Buat Tiket Baru');
    await fillSupportTicket(page);
    await press(page, 'Kirim');
    await page.getByRole('button', { name: /Kendala Aplikasi #/ }).waitFor();
    await decide();
    await press(page, /Kendala Aplikasi #/);
    await expect(shownText(page, 'From : IT Support')).toBeVisible();
    await toDashboard(page);
  });

  await test.step('signs out, and comes back by PIN', async () => {
    const enterByPin = async () => {
      await typePin(page, PIN);
      await chooseAccount(page, ACCOUNT);
      await expectBalance(page, '$497.90');
    };
    await page.getByTestId('btn_logout').click();
    await page.getByLabel('Email', { exact: true }).fill('ayu@qiva.test');
    await page.getByLabel('Password', { exact: true }).fill('Rahasia#99');
    await press(page, 'Log In');
    await enterByPin();
    await page.reload();
    await enterByPin();
  });

  expect(errors).toEqual([]);
});
