import { readFileSync } from 'node:fs';
import { SourceMap, type SourceMapping } from 'node:module';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';
import { startBroker } from '../../broker';
import { comeBack } from '../comeBack';
import type { Figure } from './figure';

const FOLDER = 'dist/bench';
const LISTED = 8;

/** Someone new sees the video first, then the sign-in. */
const STARTS = [{}, { generalReducer: { viewPrelogin: true } }];

/** What a browser loads until the sign-in rests. */
export const firstDownload = async (browser: Browser): Promise<Figure[]> => {
  const broker = await startBroker({ appDir: FOLDER });
  const scripts = new Set<string>();
  for (const stored of STARTS) {
    const page = await (await browser.newContext()).newPage();
    page.on('response', (response) => {
      if (response.request().resourceType() === 'script') scripts.add(new URL(response.url()).pathname);
    });
    await comeBack(page, broker.origin, stored);
    await page.goto(broker.origin, { waitUntil: 'networkidle' });
    await page.context().close();
  }
  await broker.close();

  const files = [...scripts].map((path) => join(FOLDER, path));
  console.log(`\nLargest in the first download: ${largest(files).join(', ')}\n`);
  const value = files.reduce((sum, file) => sum + size(readFileSync(file)), 0);
  return [{ name: 'First download, scripts gzipped', value, budget: 450, unit: 'kB' }];
};

const size = (script: Buffer | string) => gzipSync(script).length / 1000;

/** Packages, and rooms of the app. The bundler gives every module a line of its own. */
const largest = (files: string[]) => {
  const parts = new Map<string, string>();
  for (const file of files) {
    const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
    const lines = readFileSync(file, 'utf8').split('\n');
    lines.forEach((line, index) => {
      const part = partOf(map.findEntry(index, line.length / 2));
      parts.set(part, (parts.get(part) ?? '') + line);
    });
  }
  return [...parts]
    .map(([part, script]) => ({ part, kB: Math.round(size(script)) }))
    .toSorted((one, other) => other.kB - one.kB)
    .slice(0, LISTED)
    .map(({ part, kB }) => `${part} ${kB} kB`);
};

const partOf = ({ originalSource = '' }: Partial<SourceMapping>) =>
  /.*node_modules\/((?:@[^/]+\/)?[^/]+)|src\/[^/]+/.exec(originalSource)?.findLast(Boolean) ?? 'bundler';
