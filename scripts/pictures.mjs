import { existsSync, mkdirSync } from 'node:fs';
import { extname, join } from 'node:path';
import { findChromium, installPackages, quietly, root, run, stop } from './setup.mjs';

/** Saves a picture of every example of the gallery. Words after the command choose those that contain one. */

const SIZES = [
  { width: 360, height: 640 },
  { width: 412, height: 915 },
];
const PAGES_AT_ONCE = 4;
const wanted = process.argv.slice(2);

installPackages();

// The gallery has a cache of its own: settings are built into the scripts, and the app's builds are without it.
const cache = join(root, 'dist/gallery-cache');
mkdirSync(cache, { recursive: true });
const built = run(
  'Building the gallery',
  'npx',
  ['expo', 'export', '-p', 'web', '--output-dir', 'dist/gallery'],
  {
    env: { ...quietly, EXPO_PUBLIC_GALLERY: '1', TMPDIR: cache },
  },
);
if (!built) stop('The gallery could not be built; the lines above tell why.');

const { chromium } = await import('@playwright/test');
const folder = join(root, 'dist/gallery');
const answer = (route) => {
  const file = join(folder, new URL(route.request().url()).pathname);
  const path = extname(file) ? file : join(folder, 'index.html');
  return existsSync(path) ? route.fulfill({ path }) : route.fulfill({ status: 404 });
};
const browser = await chromium.launch({ executablePath: findChromium() });

/** Waits until nothing changes any more. */
const savePicture = async (page, path) => {
  let before;
  let now = await page.screenshot({ animations: 'disabled' });
  for (let tries = 0; tries < 20 && !before?.equals(now); tries++) {
    await page.waitForTimeout(350);
    before = now;
    now = await page.screenshot({ animations: 'disabled', path });
  }
};

const take = async ({ width, height }) => {
  const context = await browser.newContext({ viewport: { width, height }, reducedMotion: 'reduce' });
  await context.route('http://gallery/**', answer);
  const index = await context.newPage();
  await index.goto('http://gallery/');
  const links = await index
    .getByRole('link')
    .evaluateAll((all) => all.map((link) => [link.textContent, link.href]));
  const chosen = links.filter(([name]) => wanted.length === 0 || wanted.some((word) => name.includes(word)));
  const save = async () => {
    const page = await context.newPage();
    page.on('pageerror', (error) => console.error(`${page.url()}: ${error}`));
    for (let next = chosen.shift(); next; next = chosen.shift()) {
      const [name, address] = next;
      await page.goto(address);
      await savePicture(page, join(root, `pictures/${width}x${height}/${name}.png`));
    }
  };
  await Promise.all(Array.from({ length: PAGES_AT_ONCE }, save));
  await context.close();
  return links.length;
};

for (const size of SIZES) await take(size);
await browser.close();
console.log('The pictures are in the folder `pictures`.');
