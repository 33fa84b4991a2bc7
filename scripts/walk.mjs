import { buildApp, findChromium, handOver, installPackages } from './setup.mjs';

/** Runs the browser walks whose path has a given word in it. Arguments go to Playwright. */

installPackages();
buildApp();
const walks = ['playwright', 'test', '--config', 'e2e/playwright.config.ts', '--project=browser'];
handOver([...walks, ...process.argv.slice(2)], { CHROMIUM: findChromium() });
