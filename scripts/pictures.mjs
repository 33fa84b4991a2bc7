import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, nonInteractiveEnv, root, run, runInBrowser, stop } from './setup.mjs';

/** Builds the app with its gallery, and saves a picture of everything in it. */

installPackages();

// A separate cache: settings are inlined into cached scripts, and the app's own builds have no gallery.
const TMPDIR = join(root, 'dist/gallery-cache');
mkdirSync(TMPDIR, { recursive: true });
const env = { ...nonInteractiveEnv, EXPO_PUBLIC_GALLERY: '1', TMPDIR };
const command = ['expo', 'export', '-p', 'web', '--output-dir', 'dist/gallery'];
if (!run('Building the gallery', 'npx', command, { env }))
  stop('The gallery could not be built; the lines above tell why.');

runInBrowser('e2e/pictures/pictures.ts', ...process.argv.slice(2));
