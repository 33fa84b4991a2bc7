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
  return (await readKey()) ?? fresh;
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
 * Without https there is no Web Crypto, and some browsers are set to let no page store anything: there, secrets stay in
 * memory until the page is closed.
 */
const memory = new Map<string, string>();
const inMemory: typeof vault = {
  get: async (name) => memory.get(name) ?? null,
  set: async (name, value) => void memory.set(name, value),
  remove: async (name) => void memory.delete(name),
  removeAll: async (prefix) => {
    for (const name of memory.keys()) if (name.startsWith(prefix)) memory.delete(name);
  },
};

const { isSecureContext } = globalThis;
let entries = isSecureContext ? vault : inMemory;

const access = async <Value>(run: (from: typeof vault) => Promise<Value>) => {
  try {
    return await run(entries);
  } catch (failure) {
    if ((failure as DOMException).name !== 'SecurityError') throw failure;
    entries = inMemory;
    return run(entries);
  }
};

/** The stores with a client's secrets. The others hold keys of the server and of the device. */
const PERSONAL: string[] = [SHARED_PREFERENCES.auth, SHARED_PREFERENCES.pinChiper].map(
  ({ sharedPreferencesName }) => sharedPreferencesName,
);

/** A client's secrets carry the client's name: no tab can read or remove another client's. */
const nameOf = (name: string, { sharedPreferencesName: store }: SecureNamespace) =>
  `${store}.${name}${PERSONAL.includes(store) ? clientName() : ''}`;

/** The same at each sign-in of a client. Tabs that keep their secrets in memory have none in common. */
const clientNameOf = async (username: string) => {
  if (!isSecureContext) return makeid(16);
  const text = new TextEncoder().encode(username.trim().toLowerCase());
  return btoa(String.fromCharCode(...new Uint8Array(await crypto.subtle.digest('SHA-256', text))));
};

/** A browser's secure storage, which its tabs share. */
export const secrets = {
  get: async (name: string, store: SecureNamespace) => {
    const value = await access((from) => from.get(nameOf(name, store)));
    return ownsStorage() ? value : null;
  },
  set: async (name: string, value: string, store: SecureNamespace) => {
    if (ownsStorage()) await access((to) => to.set(nameOf(name, store), value));
  },
  remove: (name: string, store: SecureNamespace) => access((from) => from.remove(nameOf(name, store))),
  /** From now on the secrets are this client's, or nobody's. Anyone else's are removed. */
  keepFor: async (username: string) => {
    if (!takeStorage(await clientNameOf(username))) return;
    await Promise.all(PERSONAL.map((store) => access((from) => from.removeAll(`${store}.`))));
  },
};
