import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { comeBack } from '../../comeBack';
import { openTab, press } from '../../find';
import { chooseAccount, onboarded, sendLogin, typePin } from '../../signIn';

const { live, partner } = LOGINS;

/** Two tabs of one browser, both at the sign-in. */
const openTwo = async (page: Page, origin: string) => {
  await comeBack(page, origin, onboarded());
  const other = await page.context().newPage();
  for (const tab of [page, other]) await tab.goto(origin);
  return other;
};

const enterPin = async (tab: Page, { pin }: typeof live) => {
  await typePin(tab, pin);
  await chooseAccount(tab, 'LIVE');
  await expect(tab.getByRole('tab', { name: 'Beranda' })).toBeVisible();
};

const signIn = async (tab: Page, client: typeof live) => {
  await sendLogin(tab, client.email, client.password);
  await enterPin(tab, client);
};

/** Collects the access tokens that a tab sends. */
const tokensOf = (tab: Page) => {
  const tokens = new Set<string>();
  tab.on('request', (request) => {
    const headers = request.headers();
    for (const name of ['x-access-token', 'access-token']) if (headers[name]) tokens.add(headers[name]);
  });
  return tokens;
};

const expectLogin = (tab: Page) => expect(tab.getByRole('heading', { name: 'Login' })).toBeVisible();

/** Imitates a busy browser, which shows a tab late what another tab has stored. */
const keepFromHearing = (tab: Page) =>
  tab.evaluate(() => {
    const { client } = localStorage;
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (name) {
      return name === 'client' ? client : getItem.call(this, name);
    };
  });

test('a client who signs in ends another’s session in a tab that only misses its tokens, and keeps all of their own', async ({
  page,
  origin,
}) => {
  const other = await openTwo(page, origin);
  const [tokens, others] = [tokensOf(page), tokensOf(other)];
  await signIn(page, live);
  await keepFromHearing(page);
  await sendLogin(other, partner.email, partner.password);
  await expect(page.getByText('Sesi di tab ini berakhir')).toBeVisible();
  await expectLogin(page);
  await enterPin(other, partner);

  await other.reload();
  await enterPin(other, partner);
  expect(tokens.size).toBeGreaterThan(0);
  expect([...others].filter((token) => tokens.has(token))).toEqual([]);
});

test('a client who signs in again in another tab goes on in both, and signs out of both', async ({
  page,
  origin,
}) => {
  const other = await openTwo(page, origin);
  await signIn(page, live);
  await signIn(other, live);
  await openTab(page, 'Lainnya');
  await expect(page.getByText('10,274')).toBeVisible();

  await openTab(other, 'Lainnya');
  await press(other, 'Log Out');
  for (const tab of [page, other]) await expectLogin(tab);
});
