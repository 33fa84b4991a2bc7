import { defineConfig } from '@playwright/test';
import type { Display } from './host/layout';

/** Playwright is only the test runner here: no browser is started. */
export default defineConfig<{ display: Display }>({
  testDir: '.',
  testMatch: '*.walk.ts',
  outputDir: '../../test-results/android',
  fullyParallel: true,
  workers: 2,
  timeout: 90_000,
  expect: { timeout: 15_000 },
  projects: [
    { name: '360dp', use: { display: { width: 720, height: 1280, scale: 2 } } },
    // A fractional width, where Yoga's rounding shows.
    { name: '393dp', use: { display: { width: 1080, height: 2340, scale: 2.75 } } },
  ],
});
