import { spawnSync } from 'node:child_process';
import { exportAndroidScript, installPackages, root, stop } from './setup.mjs';

/** Exports the Android release bundle and runs the walks in `e2e/android/`. Arguments go to Playwright. */

installPackages();
if (!exportAndroidScript()) stop('The bundle could not be built; the lines above tell why.');

const args = ['playwright', 'test', '--config', 'e2e/android/playwright.config.ts', ...process.argv.slice(2)];
const { status } = spawnSync('npx', args, {
  cwd: root,
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
process.exit(status ?? 1);
