import type { Store } from '@reduxjs/toolkit';
import { storage } from '@/platform/storage';
import { onLeave } from '@/platform/leave';
import { restore, type RootState } from './root';

/** What survives a restart: an entry of the device's storage for each slice, and the keys it holds. */
const KEPT = {
  authorizationReducer: [
    'userLanguage',
    'activeAccount',
    'completedTutorial',
    'credentialStatus',
    'activeSalesCode',
    'userLoginData',
    'metaTimeResponse',
    'trackConsent',
    'notificationToken',
    'userDownloadSource',
    'hasPublicKey',
    'hasLocalPublicKey',
    'hasStoredPin',
    'hasRefreshToken',
    'hasBiometricSignature',
    'user',
    'metaTokenResult',
  ],
  generalReducer: [
    'currentSettings',
    'lastTrade',
    'pushNotificationSettings',
    'initialEventTracked',
    'viewPrelogin',
    'reviewTimes',
    'viewSignupVideo',
    'videoAgreeBottomSheet',
    'watchSignupVideoFirstTime',
    'notifPermissionAllowed',
    'appSessionId',
    'overhaulSettings',
    'pushNotifStatus',
  ],
  chartReducer: ['themeChart'],
  activityLogReducer: ['activityLogs'],
} satisfies { [Slice in keyof RootState]?: (keyof RootState[Slice])[] };

type Entry = keyof typeof KEPT;
type Values = Record<string, unknown>;

/** While figures tick, an entry is written once in this time. */
const PAUSE = 1000;

/** Brings the stored state back, then writes every change of it. */
export const keepStored = async (store: Store<RootState>) => {
  const entries = Object.keys(KEPT) as Entry[];
  const sliceOf = (entry: Entry) => store.getState()[entry] as unknown as Values;
  const stored = await Promise.all(entries.map(async (entry) => [entry, await read(entry, sliceOf(entry))]));
  store.dispatch(restore(Object.fromEntries(stored)));
  entries.forEach((entry) => writeChanges(store, entry, () => sliceOf(entry)));
};

/** The entry's values. What is damaged counts as not stored. */
const read = async (entry: Entry, defaults: Values): Promise<Values> => {
  try {
    const stored: Values = JSON.parse((await storage.get(entry)) ?? '{}');
    const sound = KEPT[entry].filter((key) => key in stored && isAlike(stored[key], defaults[key]));
    return pick(stored, sound);
  } catch {
    return {};
  }
};

const writeChanges = (store: Store<RootState>, entry: Entry, slice: () => Values) => {
  let written = slice();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isChanged = () => KEPT[entry].some((key) => slice()[key] !== written[key]);

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!isChanged()) return;
    written = slice();
    storage.set(entry, JSON.stringify(pick(written, KEPT[entry]))).catch(() => {});
  };

  store.subscribe(() => {
    if (!timer && isChanged()) timer = setTimeout(write, PAUSE);
  });
  onLeave(write);
};

const pick = (values: Values, keys: string[]) => Object.fromEntries(keys.map((key) => [key, values[key]]));

const isAlike = (value: unknown, model: unknown) =>
  model === null ||
  (value !== null && typeof value === typeof model && Array.isArray(value) === Array.isArray(model));
