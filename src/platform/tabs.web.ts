/**
 * The tabs of a browser share what the app stores, and it belongs to the client who signed in last. A tab that works
 * for anyone else loses it: there it finds nothing and stores nothing, until somebody signs in.
 */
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

/** This tab's client, by a name that tells nobody who it is. */
let client = owner();
const lost = new Set<() => void>();
const taken = new Set<() => void>();

export const clientName = () => client ?? '';

export const ownsStorage = () => {
  if (client !== NOBODY && client !== owner()) loseStorage();
  return client !== NOBODY;
};

/** For a signed-in client whose tokens are gone: a tab can see that before it sees who has taken the storage. */
export const loseStorage = () => {
  client = NOBODY;
  for (const listener of lost) listener();
  return true;
};

/** Called once, as soon as this tab notices that somebody has signed in or out in another one. */
export const onStorageLost = (listener: () => void) => void lost.add(listener);

/** Called when somebody signs in or out here: what is stored by then may be another client's. */
export const onStorageTaken = (listener: () => void) => void taken.add(listener);

/** False when the storage was this client's already. */
export const takeStorage = (name: string) => {
  const isNew = owner() !== name;
  try {
    localStorage.setItem(ENTRY, name);
  } catch {
    // It is full or blocked: the tabs stay unprotected.
  }
  client = owner();
  for (const listener of taken) listener();
  return isNew;
};

globalThis.addEventListener?.('storage', ownsStorage);
