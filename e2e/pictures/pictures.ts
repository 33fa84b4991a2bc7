import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page, type Request, type ViewportSize } from '@playwright/test';
import { startBroker } from '../../broker';
import { FAKE_CAMERA } from '../camera';
import { controlOf } from '../control';
import { modulesIn } from '../modulesIn';
import { openDashboard } from '../signIn';
import type { Screen } from './screen';

/**
 * Saves a picture of every gallery example and every screen. Words after the command choose them by name.
 * `--text=1.3` takes them as on a phone whose texts are set larger.
 */

const APP_DIR = 'dist/gallery';
const SIZES = [
  { width: 360, height: 640 },
  { width: 412, height: 915 },
];
const PAGES_AT_ONCE = 3;

interface Picture {
  name: string;
  silent?: RegExp;
  open: (page: Page, origin: string) => Promise<unknown>;
}

const words = process.argv.slice(2);
const chosenSizes = SIZES.filter(({ width }) => words.includes(`--${width}`));
const sizes = chosenSizes.length ? chosenSizes : SIZES;
const textScale = Number(words.find((word) => word.startsWith('--text='))?.slice('--text='.length) ?? 1);
const wanted = words.filter((word) => !word.startsWith('--')).map((word) => word.toLowerCase());
const isWanted = ({ name }: Picture) =>
  wanted.length === 0 || wanted.some((word) => name.toLowerCase().includes(word));

const failures: string[] = [];
const fail = (name: string, error: unknown) => {
  failures.push(name);
  console.error(`${name}: ${error}`);
};

const examples = async (browser: Browser): Promise<Picture[]> => {
  const broker = await startBroker({ appDir: APP_DIR });
  const page = await browser.newPage();
  page.on('pageerror', (error) => fail('gallery', error));
  await page.goto(`${broker.origin}/?example`);
  await page.getByRole('link').first().waitFor();
  const names = await page.getByRole('link').allTextContents();
  await page.close();
  await broker.close();
  return names.map((name) => ({
    name,
    open: (tab, origin) => tab.goto(`${origin}/?example=${encodeURIComponent(name)}`),
  }));
};

const screens = () =>
  modulesIn<{ screens?: Screen[] }>(join(__dirname, 'screens')).flatMap(({ name, load }) => {
    try {
      return load().screens ?? [];
    } catch (error) {
      fail(`screens/${name}`, error);
      return [];
    }
  });

const intercept = (page: Page, { silent, lost, empty }: Screen) =>
  page.route(/\/(api\/|gateway\/|files\/|chart\?)/, (route) => {
    const call = route.request().url() + route.request().postData();
    if (lost?.test(call)) return route.abort();
    if (empty?.test(call)) return route.fulfill({ json: { status: 1, data: [] } });
    if (!silent?.test(call)) return route.continue();
  });

const pictureOf = (screen: Screen): Picture => ({
  name: `pages/${screen.page}${screen.state ? `, ${screen.state}` : ''}`,
  silent: screen.silent,
  open: async (page, origin) => {
    const { page: name, params, client, prepare, steps } = screen;
    const control = controlOf(origin);
    await prepare?.(control);
    await intercept(page, screen);
    await (client ? openDashboard(page, origin, client, screen) : page.goto(origin));
    await page.waitForFunction('globalThis.isAppReady?.()');
    await page.evaluate(`openPage(${JSON.stringify(name)}, ${JSON.stringify(params)})`);
    await steps?.(page, control);
  },
});

/** Tells whether the page is still loading. Equal pictures don't: a spinner stands still in them. */
const watchLoads = (page: Page, silent?: RegExp) => {
  const open = new Set<Request>();
  page.on('request', (request) => {
    if (/\/api\/|\.js$/.test(request.url()) && !silent?.test(request.url() + request.postData()))
      open.add(request);
  });
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));
  return () => open.size > 0;
};

/** Saves the page once nothing on it loads or changes any more, or after a few seconds. */
const save = async (page: Page, path: string, isLoading: () => boolean) => {
  for (let tries = 0; tries < 25 && (tries < 2 || isLoading()); tries++) await page.waitForTimeout(200);
  let before: Buffer | undefined;
  let now = await page.screenshot({ animations: 'disabled' });
  for (let tries = 0; tries < 4 && !before?.equals(now); tries++) {
    await page.waitForTimeout(600);
    before = now;
    now = await page.screenshot({ animations: 'disabled', path });
  }
};

/** Each picture has its own broker and browser context. A failed one leaves a picture of where it stopped. */
const take = async (browser: Browser, { name, open, silent }: Picture, viewport: ViewportSize) => {
  const folder = `${viewport.width}x${viewport.height}${textScale === 1 ? '' : `, text ${textScale}`}`;
  const file = join('pictures', folder, name);
  for (const old of [`${file}.png`, `${file}.failed.png`]) rmSync(old, { force: true });
  const broker = await startBroker({ appDir: APP_DIR });
  const context = await browser.newContext({ viewport, reducedMotion: 'reduce' });
  const page = await context.newPage();
  page.on('pageerror', (error) => fail(file, error));
  await page.addInitScript(`globalThis.textScale = ${textScale}`);
  const isLoading = watchLoads(page, silent);
  try {
    await open(page, broker.origin);
    await save(page, `${file}.png`, isLoading);
  } catch (error) {
    fail(file, error);
    await page.screenshot({ path: `${file}.failed.png` }).catch(() => {});
  }
  await context.close();
  await broker.close();
};

const takeAll = async () => {
  // Phones don't hint fonts, and hinting changes the widths of texts.
  const args = [...FAKE_CAMERA, '--font-render-hinting=none'];
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args });
  const pictures = [...(await examples(browser)), ...screens().map(pictureOf)].filter(isWanted);
  const queue = pictures.flatMap((picture) => sizes.map((size) => [picture, size] as const));
  const work = async () => {
    for (let next = queue.shift(); next; next = queue.shift()) await take(browser, ...next);
  };
  await Promise.all(Array.from({ length: PAGES_AT_ONCE }, work));
  await browser.close();

  console.log(`${pictures.length} chosen; their pictures are in the folder \`pictures\`.`);
  if (failures.length) console.error(`Failed:\n${[...new Set(failures)].join('\n')}`);
  process.exit(failures.length || !pictures.length ? 1 : 0);
};

void takeAll();
