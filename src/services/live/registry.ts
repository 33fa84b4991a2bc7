import { wait } from '@/platform/wait';
import { store } from '@/store';
import { clearListener, type ListenerEntry, listenersSelector, takeOutListener } from '@/store/polling';

const LATE_REPLY_GRACE_MS = 1000;

/** Stops the poller of one key. */
export const removeEmitter = (key: string) => {
  listeners()
    .filter((entry) => entry.key === key)
    .forEach(stop);
  store.dispatch(takeOutListener(key));
};

/** Stops every poller, and gives late replies time to come in before the session changes. */
export const clearEmitter = async () => {
  listeners().forEach(stop);
  store.dispatch(clearListener());
  await wait(LATE_REPLY_GRACE_MS);
  return true;
};

const listeners = () => listenersSelector(store.getState());
const stop = ({ interval }: ListenerEntry) => clearInterval(interval ?? undefined);
