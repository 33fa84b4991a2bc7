import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import type { AccessTokenObj } from '@/model/account';
import { secrets } from '@/platform/security/secrets';
import { toErrorReport } from '@/pure/signInFailure';
import { trackMixpanelPage } from '@/services/analytics';
import { answered, secureEntry } from './secureEntry';

const entry = secureEntry<AccessTokenObj>(KEYS.AUTHORIZATION_TOKEN, SHARED_PREFERENCES.auth);

/** The session's tokens: null when none are stored, undefined when they can't be read. Never rejects. */
export const getAccessTokenObj = async (): Promise<AccessTokenObj | null | undefined> => {
  try {
    const tokens = await entry.read();
    if (!tokens) reportMissing(String(tokens), 'authValue');
    return tokens;
  } catch (failure) {
    reportMissing(JSON.stringify(toErrorReport(failure)), 'catch');
    return undefined;
  }
};

const listeners = new Set<() => void>();

/** For a long-lived connection, which has to use the latest tokens. */
export const onTokensStored = (listener: () => void) => void listeners.add(listener);

/** Without new tokens the stored ones stay. */
export const storeAccessTokenObj = async (tokens: AccessTokenObj | null | undefined) => {
  if (!tokens) return;
  await entry.write(tokens);
  for (const listener of listeners) listener();
};

export const removeAccessTokenObj = async () => {
  await Promise.all([answered(secrets.keepFor('')).catch(() => {}), entry.remove()]);
};

/** Passes the access token to the callback, for the chart's web page, which sends it itself. */
export const accessTokenSetter = async (callback?: (token: string | undefined) => void) => {
  const tokens = await getAccessTokenObj();
  callback?.(tokens?.access_token);
  return true;
};

const reportMissing = (error_message: string, error_place: string) =>
  trackMixpanelPage('', { error_message, error_place }, 'Error Message');
