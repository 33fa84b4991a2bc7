import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { type Browser, chromium } from '@playwright/test';
import { format, resolveConfig } from 'prettier';
import { startBroker } from '../../broker';
import { openDashboard } from '../signIn';
import { createCamera, FRAME } from './camera';
import { createFinders, type Scene, scenes } from './scenes';

/** Cuts the tours' pictures and clips out of the running app. Words after the command choose scenes. */

const TABLE = 'src/features/tours/pictures.ts';
const SCENES_AT_ONCE = 3;

/** Scenes that aren't taken this time keep their rows. */
const rows = readFileSync(TABLE, 'utf8').matchAll(/(\w+): \{\s*place: (\[.*\])/g);
const places = Object.fromEntries([...rows].map(([, name, place]) => [name, JSON.parse(place!)]));

const shoot = async (browser: Browser, name: string, { client, take }: Scene) => {
  const broker = await startBroker({ port: 0, appDir: 'dist/web' });
  const context = await browser.newContext({
    viewport: FRAME,
    deviceScaleFactor: 3,
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  try {
    await openDashboard(page, broker.origin, client);
    await take(createCamera(page, places), page, createFinders(page));
  } catch (error) {
    console.error(`${name}:`, error);
    await page.screenshot({ path: `pictures/tours/${name}.failed.png`, scale: 'css' });
    process.exitCode = 1;
  }
  await context.close();
  await broker.close();
};

const writeTable = async () => {
  const row = (name: string) => {
    const clip = `assets/chart-onboarding/${name}.mp4`;
    const [kind, file] = existsSync(clip) ? ['clip', clip] : ['image', `assets/app-tour/${name}.webp`];
    return `${name}: { place: [${places[name]}], ${kind}: require('../../../${file}') },`;
  };
  const source = `import type { Picture } from './types';

    /** Written by \`npm run tour-pictures\`. */
    export const pictures = {${Object.keys(places).sort().map(row).join('\n')}} satisfies Record<string, Picture>;`;
  writeFileSync(TABLE, await format(source, { ...(await resolveConfig(TABLE)), filepath: TABLE }));
};

const shootAll = async () => {
  const words = process.argv.slice(2);
  const queue = Object.entries(scenes).filter(([name]) => !words.length || words.includes(name));
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const work = async () => {
    for (let next = queue.shift(); next; next = queue.shift()) await shoot(browser, ...next);
  };
  await Promise.all(Array.from({ length: SCENES_AT_ONCE }, work));
  await browser.close();
  await writeTable();
};

void shootAll();
