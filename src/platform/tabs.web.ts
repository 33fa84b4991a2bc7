/**
 * A browser's tabs share the app's storage, which belongs to the client who signed in last. The tabs of other
 * clients lose it: until somebody signs in there, they read no secrets and store nothing.
 */
export const sharesStorage: boolean = true;

const ENTRY = 'client';
const NOBODY = 'nobody';

const owner = () => {
  try {
    return localStorage.getItem(ENTRY);
  } catch {
    // The browser allows no storage at all.
    return null;
  }
};

/** This tab's client, under a name that doesn't reveal who it is. */
let client = owner();
const lost = new Set<() => void>();
const taken = new Set<() => void>();

export const clientName = () => client ?? '';

export const ownsStorage = () => {
  if (client !== NOBODY && client !== owner()) loseStorage();
  return client !== NOBODY;
};

/**
 * Also called when a signed-in client's tokens are missing: then another tab has taken the storage, even if
 * `owner` doesn't show that yet.
 */
export const loseStorage = () => {
  client = NOBODY;
  for (const listener of lost) listener();
};

/** Called once, as soon as this tab notices that somebody has signed in or out in another one. */
export const onStorageLost = (listener: () => void) => void lost.add(listener);

/** Called when somebody signs in or out in this tab: what is stored may be another client's. */
export const onStorageTaken = (listener: () => void) => void taken.add(listener);

/** False when the storage was this client's already. */
export const takeStorage = (name: string) => {
  const isNew = owner() !== name;
  try {
    localStorage.setItem(ENTRY, name);
  } catch {
    // The storage is full or blocked, so the tabs can't be kept apart.
  }
  client = owner();
  for (const listener of taken) listener();
  return isNew;
};

globalThis.addEventListener?.('storage', ownsStorage);
