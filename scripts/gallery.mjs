import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium, quietly, root, run, stop } from './setup.mjs';

/** Builds the app with its gallery into `dist/gallery`. */
export const buildGallery = () => {
  // A cache of its own: settings are built into the scripts that the cache holds, and the app's builds have no gallery.
  const TMPDIR = join(root, 'dist/gallery-cache');
  mkdirSync(TMPDIR, { recursive: true });
  const env = { ...quietly, EXPO_PUBLIC_GALLERY: '1', TMPDIR };
  const command = ['expo', 'export', '-p', 'web', '--output-dir', 'dist/gallery'];
  if (!run('Building the gallery', 'npx', command, { env }))
    stop('The gallery could not be built; the lines above tell why.');
};

/** Runs a script that opens the app in a browser, and ends as it does. */
export const runInBrowser = (...script) => {
  const { status } = spawnSync('npx', ['tsx', ...script], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, CHROMIUM: findChromium() },
    shell: process.platform === 'win32',
  });
  process.exit(status ?? 1);
};
