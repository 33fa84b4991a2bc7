import { compressApp, installPackages, run, runInBrowser, stop } from './setup.mjs';

/** Measures the app's size, speed and memory against their budgets. */

installPackages();
const command = ['expo', 'export', '-p', 'web', '--source-maps', '--output-dir', 'dist/bench'];
if (!run('Building the app', 'npx', command)) stop('The app could not be built; the lines above tell why.');
compressApp('dist/bench');
runInBrowser('e2e/bench/index.ts', ...process.argv.slice(2));
