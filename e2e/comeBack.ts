import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { buildSync } from 'esbuild';
import { KEYS, SHARED_PREFERENCES } from '../src/config/secureNames';
import type { AccessTokenObj } from '../src/model/account';
import type { secrets } from '../src/platform/security/secrets.web';

/** The app's secure storage, bundled as a script: only it can write entries that the app can decrypt. */
const [script] = buildSync({
  entryPoints: [join(__dirname, '../src/platform/security/secrets.web.ts')],
  bundle: true,
  format: 'iife',
  globalName: 'storage',
  write: false,
}).outputFiles;
declare const storage: { secrets: typeof secrets };

/** Fills the app's storage with these entries and tokens before it starts. */
export const comeBack = async (
  page: Page,
  origin: string,
  stored: Record<string, unknown>,
  tokens?: AccessTokenObj,
) => {
  // In a tab of its own, so that the app's tab has no history.
  const tab = await page.context().newPage();
  await tab.goto(`${origin}/favicon.ico`);
  await tab.evaluate((entries) => {
    for (const [name, value] of Object.entries(entries)) localStorage.setItem(name, JSON.stringify(value));
  }, stored);
  if (tokens) {
    await tab.addScriptTag({ content: script?.text });
    const entry = [KEYS.AUTHORIZATION_TOKEN, JSON.stringify(tokens), SHARED_PREFERENCES.auth] as const;
    await tab.evaluate((args) => storage.secrets.set(...args), entry);
  }
  await tab.close();
};

/** Stores the session of a client who has signed in before. */
export const comeBackAs = async (
  page: Page,
  origin: string,
  username: string,
  password: string,
  stored: Record<string, object> = {},
) => {
  const post = async (path: string, body: unknown) => {
    const headers = { 'Content-Type': 'application/json' };
    const reply = await fetch(`${origin}/api${path}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    return (await reply.json()).data;
  };
  const source = { api_source: 'walk', ip_address: '' };
  const device = { device_type: 'web', user_agent: '', random_uuid: '' };
  const code = await post('/v3/auth/authorize', { username, password, ...source });
  const tokens = await post('/v3/auth/accesstoken', { ...code, ...source, ...device });
  const session = { user: {}, hasRefreshToken: true, hasStoredPin: true };
  await comeBack(
    page,
    origin,
    {
      ...stored,
      generalReducer: { viewPrelogin: true, appSessionId: 'installation', ...stored.generalReducer },
      authorizationReducer: { ...session, ...stored.authorizationReducer },
    },
    tokens,
  );
};
