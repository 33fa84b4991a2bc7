import type { Store } from '@reduxjs/toolkit';
import { onBackground } from '@/platform/background';
import { storage } from '@/platform/files/storage';
import { onStorageTaken } from '@/platform/tabs';
import { pick } from '@/pure/collections';
import { PERSISTED_KEYS } from './persistedKeys';
import { restore, type RootState } from './root';

type Entry = keyof typeof PERSISTED_KEYS;
type Values = Record<string, unknown>;

/** Writes are throttled: the first at once, then at most one per interval. */
const WRITE_INTERVAL_MS = 1000;

/** Restores the persisted state, then saves every change. */
export const persistStore = async (store: Store<RootState>) => {
  const entries = Object.keys(PERSISTED_KEYS) as Entry[];
  const defaults = store.getState() as unknown as Record<Entry, Values>;
  const read = await Promise.all(entries.map((entry) => readEntry(entry, defaults[entry])));
  store.dispatch(restore(Object.fromEntries(entries.map((entry, index) => [entry, read[index]]))));
  entries.forEach((entry, index) => writeChanges(store, entry, { ...defaults[entry], ...read[index] }));
};

/** The entry's values. A corrupt value counts as missing. */
const readEntry = async (entry: Entry, defaults: Values): Promise<Values> => {
  try {
    const stored: Values = JSON.parse((await storage.get(entry)) ?? '{}');
    const sound = PERSISTED_KEYS[entry].filter((key) => key in stored && isAlike(stored[key], defaults[key]));
    return pick(stored, sound);
  } catch {
    return {};
  }
};

const writeChanges = (store: Store<RootState>, entry: Entry, written: Values) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const slice = () => store.getState()[entry] as unknown as Values;
  const isChanged = () => PERSISTED_KEYS[entry].some((key) => slice()[key] !== written[key]);

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!isChanged()) return;
    written = slice();
    timer = setTimeout(write, WRITE_INTERVAL_MS);
    void save(entry, pick(written, PERSISTED_KEYS[entry]));
  };

  store.subscribe(() => {
    if (!timer && isChanged()) timer = setTimeout(write);
  });
  onBackground(write);
  onStorageTaken(() => {
    written = {};
  });
};

const save = async (entry: Entry, values: Values) => {
  try {
    await storage.set(entry, JSON.stringify(values));
  } catch {
    // The state stays in memory, and the next change retries the write.
  }
};

const isAlike = (value: unknown, model: unknown) =>
  model === null ||
  (value !== null && typeof value === typeof model && Array.isArray(value) === Array.isArray(model));
