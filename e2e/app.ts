import { join } from 'node:path';
import { test as base, type Page } from '@playwright/test';
import { startBroker } from '../broker';

interface Worker {
  /** The address of this worker's broker, which serves the exported app too. */
  origin: string;
}

/** A walk through the app: the broker is back at its fixtures, and the browser is at the app's start. */
export const test = base.extend<
  { app: Page; control: (call: string, body?: unknown) => Promise<unknown> },
  Worker
>({
  origin: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads the names of a fixture's needs here
    async ({}, provide) => {
      const broker = await startBroker({ port: 0, appDir: join(__dirname, '../dist/web') });
      await provide(broker.origin);
      await broker.close();
    },
    { scope: 'worker' },
  ],
  control: async ({ origin }, provide) => {
    const control = async (call: string, body?: unknown) => {
      const [method, path] = call.split(' ');
      const response = await fetch(`${origin}/control/${path}`, {
        method,
        headers: { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      if (!response.ok) throw new Error(`${call} answered ${response.status}`);
      return response.headers.get('content-type')?.includes('json') ? response.json() : undefined;
    };
    await control('POST reset');
    await provide(control);
  },
  app: async ({ page, origin, control: _ready }, provide) => {
    await page.goto(origin);
    await provide(page);
  },
});

export { expect } from '@playwright/test';
