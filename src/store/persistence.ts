import type { Store } from '@reduxjs/toolkit';
import { onBackground } from '@/platform/background';
import { storage } from '@/platform/storage';
import { KEPT } from './kept';
import { restore, type RootState } from './root';

type Entry = keyof typeof KEPT;
type Values = Record<string, unknown>;

/** A change is written at once; while figures tick, an entry is written once in this time. */
const PAUSE = 1000;

/** Brings the stored state back, then writes every change of it. */
export const keepStored = async (store: Store<RootState>) => {
  const entries = Object.keys(KEPT) as Entry[];
  const defaults = store.getState() as unknown as Record<Entry, Values>;
  const read = await Promise.all(entries.map((entry) => readEntry(entry, defaults[entry])));
  store.dispatch(restore(Object.fromEntries(entries.map((entry, index) => [entry, read[index]]))));
  entries.forEach((entry, index) => writeChanges(store, entry, { ...defaults[entry], ...read[index] }));
};

/** The entry's values. What is damaged counts as not stored. */
const readEntry = async (entry: Entry, defaults: Values): Promise<Values> => {
  try {
    const stored: Values = JSON.parse((await storage.get(entry)) ?? '{}');
    const sound = KEPT[entry].filter((key) => key in stored && isAlike(stored[key], defaults[key]));
    return pick(stored, sound);
  } catch {
    return {};
  }
};

const writeChanges = (store: Store<RootState>, entry: Entry, written: Values) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let nextTurn = 0;
  const slice = () => store.getState()[entry] as unknown as Values;
  const isChanged = () => KEPT[entry].some((key) => slice()[key] !== written[key]);

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!isChanged()) return;
    written = slice();
    nextTurn = Date.now() + PAUSE;
    void save(entry, pick(written, KEPT[entry]));
  };

  store.subscribe(() => {
    if (!timer && isChanged()) timer = setTimeout(write, Math.max(0, nextTurn - Date.now()));
  });
  onBackground(write);
};

const save = async (entry: Entry, values: Values) => {
  try {
    await storage.set(entry, JSON.stringify(values));
  } catch {
    // What can't be written lives until the app ends. The next change tries again.
  }
};

const pick = (values: Values, keys: string[]) => Object.fromEntries(keys.map((key) => [key, values[key]]));

const isAlike = (value: unknown, model: unknown) =>
  model === null ||
  (value !== null && typeof value === typeof model && Array.isArray(value) === Array.isArray(model));
