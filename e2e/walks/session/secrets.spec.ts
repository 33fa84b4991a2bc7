import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { expect, test } from '../../app';
import { chooseAccount, onboarded, sendLogin, typePin } from '../../signIn';
import { comeBack } from '../../comeBack';

const { email, password, pin } = LOGINS.live;

interface Request {
  path: string;
  query: object;
  headers: Record<string, string>;
}

const tapPin = async (page: Page) => {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
};

/** Everything that this browser keeps for the app, as texts. */
const readBrowser = (page: Page) =>
  page.evaluate(async () => {
    const done = <Value>(request: IDBRequest<Value>) =>
      new Promise<Value>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    const found = [
      JSON.stringify({ ...localStorage, ...sessionStorage, state: history.state }),
      document.cookie,
    ];
    for (const { name } of await indexedDB.databases()) {
      const database = await done(indexedDB.open(name!));
      for (const table of database.objectStoreNames) {
        for (const value of await done(database.transaction(table).objectStore(table).getAll())) {
          found.push(value instanceof CryptoKey ? `extractable: ${value.extractable}` : 'entry');
          for (const part of Object.values(value)) {
            if (part instanceof ArrayBuffer) found.push(new TextDecoder('latin1').decode(part));
          }
        }
      }
    }
    return found.join('\n');
  });

test('a browser that was closed still knows its tokens, and shows no secret to anyone', async ({
  origin,
  control,
}) => {
  const folder = mkdtempSync(join(tmpdir(), 'browser-'));
  const open = () => chromium.launchPersistentContext(folder, { executablePath: process.env.CHROMIUM });
  const said: string[] = [];

  let context = await open();
  let page = await context.newPage();
  await comeBack(page, origin, onboarded());
  page.on('console', (message) => said.push(message.text()));
  page.on('framenavigated', (frame) => said.push(frame.url()));
  await page.goto(origin);
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log In' }).click();
  await expect(page.getByText('Masukkan PIN Anda')).toBeVisible();
  // The app saves its state within a second, and gets no unload event when a test closes the browser.
  const stored = () => page.evaluate(() => localStorage.getItem('authorizationReducer'));
  await expect.poll(stored).toContain('"hasStoredPin":true');
  await context.close();

  context = await open();
  page = await context.newPage();
  await page.goto(origin);
  await tapPin(page);
  await chooseAccount(page, '700201');
  await expect(page.getByRole('tab', { name: 'Beranda' })).toBeVisible();

  const requests = (await control('GET requests')) as Request[];
  const tokens = requests.flatMap(({ headers }) => [headers['x-access-token'], headers['x-refresh-token']]);
  const secrets = [...new Set(tokens)].filter(Boolean).concat(pin, 'Rahasia');
  expect(secrets).toHaveLength(6);

  const kept = await readBrowser(page);
  expect(kept).toContain('extractable: false');
  const addresses = requests.map(({ path, query }) => path + JSON.stringify(query));
  const traces = [kept, ...said, ...addresses, JSON.stringify(await control('GET events'))].join('\n');
  for (const secret of secrets) expect(traces).not.toContain(secret);
  await context.close();
  rmSync(folder, { recursive: true });
});

test("a session outlives the browser's connection to its storage", async ({ page, signInAs, requests }) => {
  await signInAs('demo');
  await page.evaluate(() => {
    const fresh = new WeakSet<IDBDatabase>();
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = function (...args) {
      const request = open.apply(this, args);
      request.addEventListener('success', () => fresh.add(request.result));
      return request;
    };
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function (...args) {
      if (fresh.has(this)) return transaction.apply(this, args);
      throw new DOMException('The database connection is closing.', 'InvalidStateError');
    };
  });
  await page.getByRole('button', { name: 'Berita' }).click();
  const sent = async () => (await requests({ path: '/news/list' })).map(({ headers }) => headers);
  await expect.poll(sent).toContainEqual(expect.objectContaining({ 'x-access-token': expect.any(String) }));
  await expect(page.getByText('Sesi anda sudah habis')).toBeHidden();
});

const browsers: [refuses: string, refuse: () => void][] = [
  [
    'to store anything',
    () => {
      const deny = () => {
        throw new DOMException('Access is denied', 'SecurityError');
      };
      IDBFactory.prototype.open = deny;
      Object.defineProperty(window, 'localStorage', { get: deny });
    },
  ],
  [
    'to open a database',
    () => {
      IDBFactory.prototype.open = () => {
        throw new DOMException('A mutation operation was attempted', 'InvalidStateError');
      };
    },
  ],
  [
    'to store a key',
    () => {
      const { add } = IDBObjectStore.prototype;
      IDBObjectStore.prototype.add = function (value, name) {
        if (value instanceof CryptoKey) throw new DOMException('It could not be cloned', 'DataCloneError');
        return add.call(this, value, name);
      };
    },
  ],
];

for (const [refuses, refuse] of browsers) {
  test(`a client signs in although the browser refuses ${refuses}`, async ({ page, origin }) => {
    await page.addInitScript(refuse);
    await page.goto(origin);
    await page.getByText('Masuk di sini').click();
    await sendLogin(page, email, password);
    await typePin(page, pin);
    await chooseAccount(page, '700201');
    await expect(page.getByTestId('view_beranda')).toBeVisible();
  });
}
