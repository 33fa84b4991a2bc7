import { onSessionEnd } from '@/services/storedSession/end';
import { store } from '@/store';
import { clearListener, type ListenerEntry, listenersSelector, takeOutListener } from '@/store/polling';

/** Stops the poller of one key. */
export const removeEmitter = (key: string) => {
  listeners()
    .filter((entry) => entry.key === key)
    .forEach(stop);
  store.dispatch(takeOutListener(key));
};

/** Stops every poller. */
export const clearEmitter = () => {
  listeners().forEach(stop);
  store.dispatch(clearListener());
};
onSessionEnd(clearEmitter);

const listeners = () => listenersSelector(store.getState());
const stop = ({ interval }: ListenerEntry) => interval();
