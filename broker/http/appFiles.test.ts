import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { startBroker } from '..';

const SCRIPTS = '_expo/static/js/web';
const [APP, FIRST] = [`index-${'0a'.repeat(16)}.js`, `VideoOnboarding-${'1b'.repeat(16)}.js`];
const CODE = 'console.log("QIVA");'.repeat(1000);

it('serves the scripts compressed and for good, and the page with what it needs first', async () => {
  const appDir = mkdtempSync(join(tmpdir(), 'app-'));
  mkdirSync(join(appDir, SCRIPTS), { recursive: true });
  for (const name of [APP, FIRST]) writeFileSync(join(appDir, SCRIPTS, name), CODE);
  writeFileSync(join(appDir, SCRIPTS, `${APP}.br`), brotliCompressSync(CODE));
  writeFileSync(join(appDir, 'index.html'), '<title>QIVA</title>');
  const broker = await startBroker({ appDir });
  const get = (path: string, encoding = 'gzip, deflate, br') =>
    fetch(`${broker.origin}/${path}`, { headers: { 'Accept-Encoding': encoding } });
  const headersOf = ({ headers }: Response) =>
    ['content-encoding', 'cache-control', 'link'].map((name) => headers.get(name));

  const script = await get(`${SCRIPTS}/${APP}`);
  expect(await script.text()).toBe(CODE);
  expect(headersOf(script)).toEqual(['br', expect.stringContaining('immutable'), null]);
  const plain = await get(`${SCRIPTS}/${APP}`, 'identity');
  expect(await plain.text()).toBe(CODE);
  expect(headersOf(plain)).toEqual([null, expect.stringContaining('immutable'), null]);
  expect(headersOf(await get(''))).toEqual([null, 'no-cache', expect.stringContaining(FIRST)]);
  expect((await get(`${SCRIPTS}/..%2f..%2findex-${'0a'.repeat(16)}.js`)).status).toBe(404);

  await broker.close();
  rmSync(appDir, { recursive: true });
});
