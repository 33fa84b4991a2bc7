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
    // At this width, rounding makes Yoga wrap a row whose widths add up exactly.
    { name: '393dp', use: { display: { width: 1179, height: 2556, scale: 3 } } },
  ],
});
