import { installPackages, run, runInBrowser, stop } from './setup.mjs';

/** Measures how large and how quick the app is, beside what it may take. */

installPackages();
const command = ['expo', 'export', '-p', 'web', '--source-maps', '--output-dir', 'dist/bench'];
if (!run('Building the app', 'npx', command)) stop('The app could not be built; the lines above tell why.');
runInBrowser('e2e/bench/index.ts');
