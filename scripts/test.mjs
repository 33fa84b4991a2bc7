import { execFile } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { firstDownload } from './firstDownload.mjs';
import {
  EXPORT_ANDROID_SCRIPT,
  findChromium,
  installPackages,
  nonInteractiveEnv,
  root,
  run,
} from './setup.mjs';

/**
 * Runs every check, the quickest first, and ends with one line that counts them all. With the argument
 * `quick` it leaves out the tests and the bundles.
 */

installPackages();
mkdirSync(join(root, 'dist'), { recursive: true });
const total = { passed: 0, failed: 0 };
const count = (passed, failed) => {
  total.passed += passed;
  total.failed += failed;
};

/** Starts a check beside the others. The returned function waits for it to end and prints the result. */
const start = (title, commandLine) => {
  const [command, ...args] = commandLine.split(' ');
  const options = { cwd: root, env: nonInteractiveEnv, shell: process.platform === 'win32' };
  const ended = promisify(execFile)(command, args, { ...options, maxBuffer: 1 << 28 }).then(
    () => undefined,
    ({ message, stdout, stderr }) => `${stdout}${stderr}`.trim() || message,
  );
  return async () => {
    process.stdout.write(`${title} … `);
    const complaint = await ended;
    const passed = complaint === undefined;
    console.log(passed ? 'done' : `failed\n${complaint}`);
    count(passed ? 1 : 0, passed ? 0 : 1);
    return passed;
  };
};

const finish = () => {
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed === 0 ? 0 : 1);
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

const quickChecks = [
  start('Lint', 'npx oxlint --deny-warnings'),
  start('Imports', 'node scripts/imports.mjs'),
  start('Format', 'npx prettier --check --log-level warn .'),
  start('Types', 'npx tsc -p .'),
  start('Unused code', 'npx knip'),
];
for (const end of quickChecks) await end();
if (process.argv[2] === 'quick') finish();

const webExport = start('Browser bundle', 'npx expo export -p web --output-dir dist/web');
const androidExport = start('Android bundle for the walks', EXPORT_ANDROID_SCRIPT);

tests(
  'Unit tests',
  (results) => ['jest', '--json', `--outputFile=${results}`],
  // Rendering makes more short-lived objects than Node.js expects.
  () => ({ NODE_OPTIONS: '--max-semi-space-size=64' }),
  (report) => [report.numPassedTests, report.numFailedTests + report.numRuntimeErrorTestSuites],
);

const areExported = [await webExport(), await androidExport()];
// No other check needs these bundles, so they are built while the walks run.
const phoneExport = start(
  'Bundles of the phones',
  'npx expo export -p android -p ios --output-dir dist/phones',
);

if (areExported.every(Boolean)) {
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

await phoneExport();
finish();
