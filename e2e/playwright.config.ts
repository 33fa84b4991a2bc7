import { defineConfig } from '@playwright/test';
import type { Display } from './android/host/layout';
import { FAKE_CAMERA } from './camera';

/** For the Android bundle in Node.js, Playwright is only the test runner: no browser is started. */
const android = (name: string, display: Display) => ({
  name: `android-${name}`,
  testDir: 'android',
  testMatch: '*.walk.ts',
  timeout: 90_000,
  use: { display },
});

export default defineConfig<{ display: Display }>({
  outputDir: '../test-results',
  fullyParallel: true,
  // Walks mostly wait, so a CI machine can run one for each of its processors.
  workers: process.env.CI ? '100%' : undefined,
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 15_000 },
  projects: [
    {
      // The exported app in Chromium, on the smallest phone it is drawn for. Each worker has its own broker.
      name: 'browser',
      testDir: 'walks',
      timeout: 60_000,
      use: {
        viewport: { width: 360, height: 640 },
        hasTouch: true,
        // On a busy machine a sheet can slide away between a click's press and its release.
        contextOptions: { reducedMotion: 'reduce' },
        trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
        launchOptions: { executablePath: process.env.CHROMIUM, args: FAKE_CAMERA },
      },
    },
    android('360dp', { width: 720, height: 1280, scale: 2 }),
    // At this width, rounding makes Yoga wrap a row whose widths add up exactly.
    android('393dp', { width: 1179, height: 2556, scale: 3 }),
  ],
});
