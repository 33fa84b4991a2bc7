import { wait } from '@/platform/wait';
import { accountScope } from '@/services/scopes';
import { store } from '@/store';

const FIRST_DELAY_MS = 2000;
const LAST_DELAY_MS = 5 * 60_000;

type Read = (isRetry: boolean) => Promise<unknown>;
const latest = new Map<Read, object>();

/**
 * Runs a read of the active account once the client is authenticated with the gateway. Repeats it, less and
 * less often, until it returns something or the user switches accounts. A retry must open no alert.
 */
export const repeatForAccount = async (read: Read) => {
  const stay = accountScope.current();
  const own = {};
  latest.set(read, own);
  const isWanted = () => !stay.isOver() && latest.get(read) === own;
  for (let delay = FIRST_DELAY_MS; ; delay = Math.min(delay * 2, LAST_DELAY_MS)) {
    await gatewayToken(isWanted);
    if (!isWanted()) return;
    if (await stay.run(() => read(delay > FIRST_DELAY_MS)).catch(() => null)) return;
    await wait(delay);
  }
};

const hasGatewayToken = () => store.getState().authorizationReducer.metaTokenResult;

/** Waits for the gateway's token, or, once the read is no longer wanted, for the store's next change. */
const gatewayToken = async (isWanted: () => boolean) => {
  if (hasGatewayToken()) return;
  await new Promise<void>((resolve) => {
    const stop = store.subscribe(() => {
      if (isWanted() && !hasGatewayToken()) return;
      stop();
      resolve();
    });
  });
};
