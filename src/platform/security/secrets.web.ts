import { type SecureNamespace, SHARED_PREFERENCES } from '@/config/secureNames';
import { makeid } from '@/pure/ids';
import { clientName, ownsStorage, takeStorage } from '../tabs.web';

/** Values in IndexedDB, encrypted with a non-extractable key. They survive a reload and a restart. */
const vault = {
  get: async (name: string) => {
    const entries = await open('readonly');
    const [key, entry] = await Promise.all([
      result<CryptoKey | undefined>(entries.get(KEY)),
      result<Entry | undefined>(entries.get(name)),
    ]);
    if (!key || !entry) return null;
    const text = await crypto.subtle.decrypt({ name: CIPHER, iv: entry.iv }, key, entry.data);
    return new TextDecoder().decode(text);
  },
  set: async (name: string, value: string) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const data = await crypto.subtle.encrypt({ name: CIPHER, iv }, await getOrCreateKey(), text);
    await result((await open('readwrite')).put({ iv, data } satisfies Entry, name));
  },
  remove: async (name: string) => {
    await result((await open('readwrite')).delete(name));
  },
  removeAll: async (prefix: string) => {
    await result((await open('readwrite')).delete(IDBKeyRange.bound(prefix, `${prefix}\uffff`)));
  },
};

interface Entry {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const CIPHER = 'AES-GCM';
const TABLE = 'entries';
const KEY = 'key';

const readKey = async () => result<CryptoKey | undefined>((await open('readonly')).get(KEY));

const getOrCreateKey = async () => {
  const stored = await readKey();
  if (stored) return stored;
  const fresh = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
  const adding = result((await open('readwrite')).add(fresh, KEY));
  // If another tab stored a key first, that one is used.
  await adding.catch(() => {});
  const kept = await readKey();
  if (!kept) throw new Error('This browser keeps no keys');
  return kept;
};

let database: Promise<IDBDatabase> | undefined;
/** The next call reconnects. */
const dropConnection = () => {
  database = undefined;
};

const open = async (mode: IDBTransactionMode) => {
  const begin = async () => (await (database ??= connect())).transaction(TABLE, mode).objectStore(TABLE);
  try {
    return await begin();
  } catch {
    // A phone's browser can cut the connection of a page in the background without an event.
    dropConnection();
    return begin();
  }
};

const connect = async () => {
  const request = indexedDB.open('secrets');
  request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
  request.addEventListener('error', dropConnection);
  const connection = await result(request);
  // As when the user clears the browser's data.
  connection.onclose = dropConnection;
  return connection;
};

const result = <Value>(request: IDBRequest<Value>) =>
  new Promise<Value>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * What the browser can't store stays here until the page is closed. Without https there is no Web Crypto,
 * some browsers let no page store anything, and a private window may refuse the key.
 */
const memory = new Map<string, string>();

const read = async (name: string) => {
  const kept = memory.get(name);
  if (kept !== undefined) return kept;
  try {
    return await vault.get(name);
  } catch (failure) {
    if ((failure as DOMException).name === 'SecurityError') return null;
    throw failure;
  }
};

const write = async (name: string, value: string) => {
  try {
    await vault.set(name, value);
    memory.delete(name);
  } catch {
    memory.set(name, value);
    // The next start mustn't find the former value.
    await vault.remove(name).catch(() => {});
  }
};

const remove = (name: string) => {
  memory.delete(name);
  return vault.remove(name);
};

const removeAll = (prefix: string) => {
  for (const name of memory.keys()) if (name.startsWith(prefix)) memory.delete(name);
  return vault.removeAll(prefix);
};

/** The stores with a client's secrets. The others hold keys of the server and of the device. */
const PERSONAL: string[] = [SHARED_PREFERENCES.auth, SHARED_PREFERENCES.pinChiper].map(
  ({ sharedPreferencesName }) => sharedPreferencesName,
);

/** A client's secrets carry the client's name: no tab can read or remove another client's. */
const nameOf = (name: string, { sharedPreferencesName: store }: SecureNamespace) =>
  `${store}.${name}${PERSONAL.includes(store) ? clientName() : ''}`;

/**
 * The same at each sign-in of a client. Without https it is random: each tab then keeps its secrets in
 * memory, and shares none.
 */
const clientNameOf = async (username: string) => {
  if (!globalThis.isSecureContext) return makeid(16);
  const text = new TextEncoder().encode(username.trim().toLowerCase());
  return btoa(String.fromCharCode(...new Uint8Array(await crypto.subtle.digest('SHA-256', text))));
};

/** A browser's secure storage, which its tabs share. */
export const secrets = {
  get: async (name: string, store: SecureNamespace) => {
    const value = await read(nameOf(name, store));
    return ownsStorage() ? value : null;
  },
  set: async (name: string, value: string, store: SecureNamespace) => {
    if (ownsStorage()) await write(nameOf(name, store), value);
  },
  remove: (name: string, store: SecureNamespace) => remove(nameOf(name, store)),
  /** From now on only this client's secrets are kept; an empty name means nobody's. Others' are removed. */
  keepFor: async (username: string) => {
    if (!takeStorage(await clientNameOf(username))) return;
    // If they can't be removed, none were stored, or the other client's name still hides them.
    await Promise.all(PERSONAL.map((store) => removeAll(`${store}.`).catch(() => {})));
  },
};
