import type { Page } from '@playwright/test';

/** Makes the browser one that holds these entries of the app's storage already. */
export const comeBack = (
  page: Page,
  stored: Record<string, unknown>,
  secrets: Record<string, unknown> = {},
) =>
  page.addInitScript(
    ([entries, hidden]) => {
      if (sessionStorage.getItem('came back')) return;
      sessionStorage.setItem('came back', 'yes');
      for (const [name, value] of Object.entries(entries)) localStorage.setItem(name, JSON.stringify(value));
      for (const [name, value] of Object.entries(hidden)) sessionStorage.setItem(name, JSON.stringify(value));
    },
    [stored, secrets] as const,
  );

/** Makes the browser one in which this client has signed in before. */
export const comeBackAs = async (page: Page, origin: string, username: string, password: string) => {
  const post = async (path: string, body: unknown) => {
    const headers = { 'Content-Type': 'application/json' };
    const reply = await fetch(`${origin}/api${path}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    return (await reply.json()).data;
  };
  const code = await post('/v3/auth/authorize', { username, password });
  const tokens = await post('/v3/auth/accesstoken', code);
  const session = { user: {}, hasRefreshToken: true, hasStoredPin: true };
  await comeBack(
    page,
    { authorizationReducer: session, generalReducer: { viewPrelogin: true } },
    { 'privateActivity.authorizationToken': tokens },
  );
};
