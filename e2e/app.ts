import { join } from 'node:path';
import { expect, test as base, type Page } from '@playwright/test';
import { startBroker } from '../broker';
import { type ClientName, openDashboard, type SessionOptions } from './signIn';
import { type Control, controlOf, type Received, type RequestFilter, requestsOf } from './control';

interface Fixtures {
  /** The page, at the app's very first start. */
  app: Page;
  /** Calls the broker's control interface. */
  control: Control;
  /** Opens the dashboard in `page`, signed in as one of the broker's clients. */
  signInAs: (client: ClientName, options?: SessionOptions) => Promise<void>;
  /** What the broker has received, oldest first. */
  requests: (filter?: RequestFilter) => Promise<Received[]>;
}

interface WorkerFixtures {
  /** The address of this worker's broker, which serves the exported app to browsers. */
  origin: string;
}

/** A walk through the app. The broker is reset to its fixtures before each. */
export const test = base.extend<Fixtures, WorkerFixtures>({
  origin: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads the names of a fixture's needs here
    async ({}, provide, { project }) => {
      const appDir = project.name === 'browser' ? join(__dirname, '../dist/web') : undefined;
      const broker = await startBroker({ appDir });
      await provide(broker.origin);
      await broker.close();
    },
    { scope: 'worker' },
  ],
  control: [
    async ({ origin }, provide) => {
      const control = controlOf(origin);
      await control('POST reset');
      await provide(control);
      // The app ignores some refusals, so a walk wouldn't notice a malformed request.
      expect(await control('GET invalid-requests'), 'requests that the broker refused as invalid').toEqual(
        [],
      );
    },
    { auto: true },
  ],
  app: async ({ page, origin }, provide) => {
    await page.goto(origin);
    await provide(page);
  },
  signInAs: ({ page, origin }, provide) =>
    provide((client, options) => openDashboard(page, origin, client, options)),
  requests: ({ control }, provide) => provide((filter) => requestsOf(control, filter)),
});

export { expect } from '@playwright/test';
