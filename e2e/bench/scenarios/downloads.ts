import { readdirSync, readFileSync } from 'node:fs';
import { SourceMap, type SourceMapping } from 'node:module';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { comeBack } from '../../comeBack';
import { type App, APP_DIR } from '../app';
import type { Scenario } from '../scenario';

const SCRIPTS = join(APP_DIR, '_expo/static/js/web');
const SIGNED_IN_ENTRY = 'src/app/signedIn/index.ts';
const LISTED = 8;

/** The first start of an installation shows the video, later ones the sign-in. */
const STARTS = [
  { stored: {}, text: 'Sudah punya akun QIVA?' },
  { stored: { generalReducer: { viewPrelogin: true } }, text: 'Lupa Password?' },
];

export const scenario: Scenario = {
  runs: 1,
  measure: async (start) => {
    const signedIn = readdirSync(SCRIPTS)
      .filter((name) => name.endsWith('.js'))
      .map((name) => join(SCRIPTS, name))
      .find((file) => sourceMapOf(file).sources.some((source: string) => source.endsWith(SIGNED_IN_ENTRY)));
    if (!signedIn) throw new Error(`No script holds ${SIGNED_IN_ENTRY}.`);

    const loaded = new Set<string>();
    for (const first of STARTS)
      for (const path of await scriptsOf(await start(), first)) loaded.add(join(APP_DIR, path));
    loaded.delete(signedIn);

    console.log(`Largest in the first download: ${largest([...loaded]).join(', ')}`);
    console.log(`Largest behind the sign-in: ${largest([signedIn]).join(', ')}`);
    return [
      {
        name: 'First page with its preloads, scripts gzipped',
        value: total([...loaded]),
        budget: 400,
        unit: 'kB',
      },
      { name: 'Lazy file behind the sign-in, gzipped', value: total([signedIn]), budget: 500, unit: 'kB' },
    ];
  },
};

/** Runs the app's timers ahead until no further script loads, so that a busy machine finds the same ones. */
const scriptsOf = async ({ page, origin }: App, { stored, text }: (typeof STARTS)[number]) => {
  await page.clock.install();
  await comeBack(page, origin, stored);
  await page.goto(origin);
  await page.getByText(text).waitFor();
  let paths: string[] = [];
  for (let known = -1; known < paths.length;) {
    known = paths.length;
    await page.clock.runFor(5000);
    paths = await page.evaluate('loadedScripts()');
  }
  return paths;
};

const sourceMapOf = (file: string) => JSON.parse(readFileSync(`${file}.map`, 'utf8'));
const total = (files: string[]) => files.reduce((sum, file) => sum + size(readFileSync(file)), 0);
const size = (script: Buffer | string) => gzipSync(script).length / 1000;

/** The largest packages and folders of `src`. The bundler writes every module on a line of its own. */
const largest = (files: string[]) => {
  const parts = new Map<string, string>();
  for (const file of files) {
    const map = new SourceMap(sourceMapOf(file));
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
