import { defineConfig } from '@playwright/test';
import { FAKE_CAMERA } from './camera';

/** The exported app in Chromium, on the smallest phone it is drawn for; each worker has a broker of its own. */
export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 360, height: 640 },
    hasTouch: true,
    // On a busy machine a sheet can slide away between a click's press and its release.
    contextOptions: { reducedMotion: 'reduce' },
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM, args: FAKE_CAMERA },
  },
});
