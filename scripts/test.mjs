import { execFile } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { firstDownload } from './firstDownload.mjs';
import {
  exportAndroidScript,
  findChromium,
  installPackages,
  nonInteractiveEnv,
  root,
  run,
} from './setup.mjs';

/** Runs every check, the quickest first, and ends with one line that counts them all. */

installPackages();
mkdirSync(join(root, 'dist'), { recursive: true });
const EXPORT = ['expo', 'export'];
const total = { passed: 0, failed: 0 };
const count = (passed, failed) => {
  total.passed += passed;
  total.failed += failed;
};
const check = (title, command, args, options) => {
  const passed = run(title, command, args, options);
  count(passed ? 1 : 0, passed ? 0 : 1);
  return passed;
};

/** Runs a test runner that writes its results to a file, and counts its tests. */
const tests = (title, args, env, read) => {
  const results = join(root, `dist/${title.replaceAll(' ', '-').toLowerCase()}.json`);
  rmSync(results, { force: true });
  const passed = run(title, 'npx', args(results), { env: { ...nonInteractiveEnv, ...env(results) } });
  try {
    const [good, bad] = read(JSON.parse(readFileSync(results, 'utf8')));
    count(good, passed ? bad : Math.max(bad, 1));
    console.log(`  ${good} passed, ${bad} failed`);
  } catch {
    count(0, 1);
  }
};

check('Lint', 'npx', ['oxlint', '--deny-warnings']);
check('Imports', 'node', ['scripts/imports.mjs']);
check('Format', 'npx', ['prettier', '--check', '--log-level', 'warn', '.']);
check('Types', 'npx', ['tsc', '-p', '.']);
check('Unused code', 'npx', ['knip']);

tests(
  'Unit tests',
  (results) => ['jest', '--json', `--outputFile=${results}`],
  () => ({}),
  (report) => [report.numPassedTests, report.numFailedTests + report.numRuntimeErrorTestSuites],
);

const isExported = check('Browser bundle', 'npx', [...EXPORT, '-p', 'web', '--output-dir', 'dist/web']);
const isAndroidExported = exportAndroidScript();
// No other check waits for them, so they are built beside the walks.
const phoneBundles = promisify(execFile)(
  'npx',
  [...EXPORT, '-p', 'android', '-p', 'ios', '--output-dir', 'dist/phones'],
  { cwd: root, env: nonInteractiveEnv, shell: process.platform === 'win32' },
);

if (isExported && isAndroidExported) {
  console.log(`  first download: ${firstDownload(join(root, 'dist/web'))} kB of JavaScript, gzipped`);
  tests(
    'Walks',
    () => ['playwright', 'test', '--config', 'e2e/playwright.config.ts', '--reporter', 'json'],
    (results) => ({ CHROMIUM: findChromium(), PLAYWRIGHT_JSON_OUTPUT_NAME: results }),
    ({ stats }) => {
      if (stats.flaky) console.log(`  ${stats.flaky} of them passed only when tried again`);
      return [stats.expected + stats.flaky, stats.unexpected];
    },
  );
} else count(0, 1);

process.stdout.write('Bundles of the phones … ');
await phoneBundles.then(
  () => {
    console.log('done');
    count(1, 0);
  },
  ({ stdout, stderr }) => {
    console.error(`failed\n${stdout}${stderr}`);
    count(0, 1);
  },
);

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
