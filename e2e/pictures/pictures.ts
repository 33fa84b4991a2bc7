import { join } from 'node:path';
import { type BrowserContext, chromium, type Page } from '@playwright/test';
import { startBroker } from '../../broker';
import { LOGINS } from '../../broker/fixtures/logins';
import { comeBackAs } from '../comeBack';
import { type Screen, screens } from './screens';

/** Saves a picture of every example and every screen. Words after the command choose those that contain one. */

const SIZES = [
  { width: 360, height: 640 },
  { width: 412, height: 915 },
];
const PAGES_AT_ONCE = 4;

interface Picture {
  name: string;
  open: (page: Page) => Promise<void>;
}

const wanted = process.argv.slice(2);
const isWanted = ({ name }: Picture) => wanted.length === 0 || wanted.some((word) => name.includes(word));

const examples = async (context: BrowserContext, origin: string): Promise<Picture[]> => {
  const page = await context.newPage();
  await page.goto(`${origin}/?example`);
  const names = await page.getByRole('link').allTextContents();
  await page.close();
  const open = (name: string) => async (page: Page) => {
    await page.goto(`${origin}/?example=${encodeURIComponent(name)}`);
  };
  return names.map((name) => ({ name, open: open(name) }));
};

const hold = (page: Page, { silent, lost, empty }: Screen) =>
  page.route(/\/(api|gateway|files)\//, (route) => {
    const call = route.request().url() + route.request().postData();
    if (lost?.test(call)) return route.abort();
    if (empty?.test(call)) return route.fulfill({ json: { status: 1, data: [] } });
    if (!silent?.test(call)) return route.continue();
  });

const pictureOf = (screen: Screen, origin: string): Picture => ({
  name: `pages/${screen.page}${screen.state ? `, ${screen.state}` : ''}`,
  open: async (page) => {
    const { page: name, params, client, steps } = screen;
    if (client) await comeBackAs(page, origin, LOGINS[client].email, LOGINS[client].password);
    await hold(page, screen);
    await page.goto(origin);
    await page.waitForFunction('isAppReady()');
    await page.evaluate(`openPage(${JSON.stringify(name)}, ${JSON.stringify(params)})`);
    await steps?.(page);
  },
});

/** Saves the page once nothing on it changes any more, or after a few seconds. */
const save = async (page: Page, path: string) => {
  let before: Buffer | undefined;
  let now = await page.screenshot({ animations: 'disabled' });
  for (let tries = 0; tries < 12 && !before?.equals(now); tries++) {
    await page.waitForTimeout(350);
    before = now;
    now = await page.screenshot({ animations: 'disabled', path });
  }
};

const takeAll = async () => {
  const broker = await startBroker({ appDir: 'dist/gallery' });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  for (const viewport of SIZES) {
    // Each picture has a browser of its own: what one client leaves in it is not for the next.
    const openBrowser = () => browser.newContext({ viewport, reducedMotion: 'reduce' });
    const pages = screens.map((screen) => pictureOf(screen, broker.origin));
    const waiting = [...(await examples(await openBrowser(), broker.origin)), ...pages].filter(isWanted);
    const take = async () => {
      for (let picture = waiting.shift(); picture; picture = waiting.shift()) {
        const { name, open } = picture;
        const context = await openBrowser();
        const page = await context.newPage();
        page.on('pageerror', (error) => console.error(`${name}: ${error}`));
        await open(page);
        await save(page, join('pictures', `${viewport.width}x${viewport.height}`, `${name}.png`));
        await context.close();
      }
    };
    await Promise.all(Array.from({ length: PAGES_AT_ONCE }, take));
  }
  await browser.close();
  await broker.close();
  console.log('The pictures are in the folder `pictures`.');
};

void takeAll();
