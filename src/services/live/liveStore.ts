import { useSyncExternalStore } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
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
 * A feed goes on this long without readers: the next page may read the same values, and opens a bit later.
 */
const TAKEOVER_MS = 300;
const RENEWAL_MS = 2000;
/** A value is old when no newer one has come for this long. No poll takes longer. */
const LIFETIME_MS = 15_000;

interface Options {
  /** How long an old value stays: two seconds by default, until its readers leave ('visit'), or always. */
  lasts?: 'visit' | 'always';
}

/**
 * A store of the active account's values, kept fresh while a focused page reads them. It lives outside React:
 * a reader re-renders only when its own value changes. `feed` starts when a key gets its first reader, and
 * its clean-up runs when the last one has left. A value is old after 15 seconds without a newer one. When its
 * readers have left, or the app was in the background, it is old until a new value comes. `getCurrent` gives
 * no old values.
 */
export const createLiveStore = <Value>(
  feed: (key: string, put: Put<Value>) => () => void,
  { lasts }: Options = {},
) => {
  const values = new Map<string, Value>();
  const outdated = new Set<string>();
  const readers = new Map<string, Reader>();
  const notify = (key: string) => readers.get(key)?.listeners.forEach(scheduleUpdate);

  /** Without a listener the value is only kept fresh. */
  const read = (key: string, listener?: () => void) => {
    const reader = readers.get(key) ?? begin(key);
    reader.holders += 1;
    if (listener) reader.listeners.add(listener);
    return () => {
      reader.holders -= 1;
      if (listener) reader.listeners.delete(listener);
      if (!reader.holders) setTimeout(() => end(key, reader), TAKEOVER_MS);
    };
  };

  const begin = (key: string) => {
    let expiry: ReturnType<typeof setTimeout> | undefined;
    const stopFeed = feed(key, (value) => {
      clearTimeout(expiry);
      expiry = setTimeout(() => outdate([key], !!lasts), LIFETIME_MS);
      const wasOutdated = outdated.delete(key);
      if (!set(key, value) && wasOutdated) notify(key);
    });
    const stop = () => {
      clearTimeout(expiry);
      stopFeed();
    };
    const reader: Reader = { holders: 0, listeners: new Set(), stop };
    readers.set(key, reader);
    if (values.has(key)) outdate([key]);
    return reader;
  };

  const end = (key: string, reader: Reader) => {
    if (reader.holders || readers.get(key) !== reader) return;
    readers.delete(key);
    reader.stop();
    outdated.add(key);
  };

  /** Marks values as old. They are forgotten after two seconds without a new one, unless `isKept`. */
  const outdate = (keys: string[], isKept = lasts === 'always') => {
    keys.forEach((key) => {
      outdated.add(key);
      notify(key);
    });
    if (!isKept) setTimeout(() => forget(keys.filter((key) => outdated.has(key))), RENEWAL_MS);
  };

  const forget = (keys: string[]) =>
    keys.forEach((key) => {
      outdated.delete(key);
      values.delete(key);
      notify(key);
    });

  /** Stores a value. Returns whether it has changed. */
  const set = (key: string, value: Value) => {
    const known = values.get(key);
    const next = keepEqual(known, value);
    if (next === known) return false;
    values.set(key, next);
    notify(key);
    return true;
  };

  onAccountChange(() => forget([...values.keys()]));
  // Nothing was read while the user was in another app.
  onForegroundChange(() => isInForeground() && outdate([...values.keys()], !!lasts));

  return {
    get: (key: string) => values.get(key),
    getCurrent: (key: string) => (outdated.has(key) ? undefined : values.get(key)),
    keys: () => [...values.keys()],
    set,
    outdate,
    read,
  };
};

type LiveStore<Value> = ReturnType<typeof createLiveStore<Value>>;

/** Reads one value, and keeps it fresh while the page is in front, unless `isPaused`. */
export const useLive = <Value>(live: LiveStore<Value>, key: string, isPaused = false) =>
  useReading(live, key, live.get, isPaused);

/** `useLive` for a part of the value: the reader re-renders only when that part changed. */
export const useLivePart = <Value, Part>(
  live: LiveStore<Value>,
  key: string,
  select: (value: Value | undefined) => Part,
) => useReading(live, key, () => select(live.get(key)));

/** Whether there is a value, and it isn't old. */
export const useIsCurrent = <Value>(live: LiveStore<Value>, key: string) =>
  useReading(live, key, () => live.getCurrent(key) !== undefined);

const useReading = <Value, Part>(
  { read }: LiveStore<Value>,
  key: string,
  get: (key: string) => Part,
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
  return useSyncExternalStore(subscribe, () => get(key));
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
