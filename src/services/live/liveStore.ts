import { useSyncExternalStore } from 'react';
import { usePage, whileInFront } from '@/services/hooks/front';
import { store } from '@/store';
import { accountIdSelector } from '@/store/selectors';
import { scheduleUpdate } from './scheduleUpdate';
import { keepEqual } from './keepEqual';

type Put<Value> = (value: Value) => void;

interface Reader {
  holders: number;
  listeners: Set<() => void>;
  stop: () => void;
}

/**
 * A store of the active account's values, kept fresh while a focused page reads them. It lives outside React: a
 * reader re-renders only when its own value changes. `feed` starts when a key gets its first reader; its cleanup runs
 * when the last one leaves.
 */
export const createLiveStore = <Value>(feed: (key: string, put: Put<Value>) => () => void) => {
  const values = new Map<string, Value>();
  const readers = new Map<string, Reader>();
  const notify = (key: string) => readers.get(key)?.listeners.forEach(scheduleUpdate);

  /** Without a listener the value is only kept fresh. */
  const read = (key: string, listener?: () => void) => {
    const reader = readers.get(key) ?? { holders: 0, listeners: new Set(), stop: start(key) };
    readers.set(key, reader);
    reader.holders += 1;
    if (listener) reader.listeners.add(listener);
    return () => {
      reader.holders -= 1;
      if (listener) reader.listeners.delete(listener);
      if (reader.holders) return;
      readers.delete(key);
      reader.stop();
    };
  };

  const put = (key: string, value: Value) => {
    const known = values.get(key);
    const next = keepEqual(known, value);
    if (next === known) return;
    values.set(key, next);
    notify(key);
  };

  const start = (key: string) => feed(key, (value) => put(key, value));

  onAccountChange(() => {
    const keys = [...values.keys()];
    values.clear();
    keys.forEach(notify);
  });

  return { get: (key: string) => values.get(key), keys: () => [...values.keys()], put, read };
};

type LiveStore<Value> = ReturnType<typeof createLiveStore<Value>>;

/** Reads one value, and keeps it fresh while the page is in front, unless `isPaused`. */
export const useLive = <Value>(live: LiveStore<Value>, key: string, isPaused = false) =>
  useLivePart(live, key, (value) => value, isPaused);

/** The same for a part of the value: the reader re-renders only when that part changed. */
export const useLivePart = <Value, Part>(
  { get, read }: LiveStore<Value>,
  key: string,
  select: (value: Value | undefined) => Part,
  isPaused = false,
) => {
  const page = usePage();
  const subscribe = (listener: () => void) => {
    if (isPaused) return () => {};
    let wasAway = false;
    return whileInFront(page, () => {
      const stop = read(key, listener);
      if (wasAway) listener();
      wasAway = true;
      return stop;
    });
  };
  return useSyncExternalStore(subscribe, () => select(get(key)));
};

/** Another trading account was chosen, or the session ended. */
const onAccountChange = (listener: () => void) => {
  const activeAccount = () => accountIdSelector(store.getState());
  let known = activeAccount();
  store.subscribe(() => {
    const now = activeAccount();
    if (now === known) return;
    known = now;
    listener();
  });
};
