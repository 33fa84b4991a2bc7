import { buildGallery, runInBrowser } from './gallery.mjs';
import { installPackages } from './setup.mjs';

/** Builds the app with its gallery, and saves a picture of everything in it. */

installPackages();
buildGallery();
runInBrowser('e2e/pictures.ts', ...process.argv.slice(2));
