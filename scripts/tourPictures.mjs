import { installPackages, run, runInBrowser, stop } from './setup.mjs';

/** Builds the app, and takes the tours' pictures and clips from it. Needs ffmpeg. */

installPackages();
if (!run('Building the app', 'npx', ['expo', 'export', '-p', 'web', '--output-dir', 'dist/web']))
  stop('The app could not be built; the lines above tell why.');
runInBrowser('e2e/tours/pictures.ts', ...process.argv.slice(2));
