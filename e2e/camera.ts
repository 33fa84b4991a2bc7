import type { Page } from '@playwright/test';

/** Gives Chromium a camera with a test picture, and the permission to use it. */
export const FAKE_CAMERA = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];

export const pressShutter = (page: Page) => page.getByTestId('btn_AmbilFoto').click();
