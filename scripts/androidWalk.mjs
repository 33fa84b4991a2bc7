import { EXPORT_ANDROID_SCRIPT, handOver, installPackages, run, stop } from './setup.mjs';

/** Exports the Android release bundle and runs the walks in `e2e/android/`. Arguments go to Playwright. */

installPackages();
const [command, ...args] = EXPORT_ANDROID_SCRIPT.split(' ');
if (!run('Building the app', command, args)) stop('The bundle could not be built; the lines above tell why.');

const walks = ['playwright', 'test', '--config', 'e2e/playwright.config.ts', '--project=android-*'];
handOver([...walks, ...process.argv.slice(2)]);
