import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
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

const exported = check('Browser bundle', 'npx', ['expo', 'export', '-p', 'web', '--output-dir', 'dist/web']);
check('Android bundle', 'npx', ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android']);
check('iOS bundle', 'npx', ['expo', 'export', '-p', 'ios', '--output-dir', 'dist/ios']);

const walks = (title, config, env) =>
  tests(
    title,
    () => ['playwright', 'test', '--config', config, '--reporter', 'json'],
    (results) => ({ ...env, PLAYWRIGHT_JSON_OUTPUT_NAME: results }),
    ({ stats }) => {
      if (stats.flaky) console.log(`  ${stats.flaky} of them passed only when tried again`);
      return [stats.expected + stats.flaky, stats.unexpected];
    },
  );

if (exportAndroidScript()) walks('Android walks', 'e2e/android/playwright.config.ts');
else count(0, 1);

if (exported) {
  console.log(`  first download: ${firstDownload(join(root, 'dist/web'))} kB of JavaScript, gzipped`);
  walks('Browser walks', 'e2e/playwright.config.ts', { CHROMIUM: findChromium() });
}

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
