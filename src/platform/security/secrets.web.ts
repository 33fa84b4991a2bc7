import type { SecureNamespace } from '@/config/secureNames';

/**
 * A browser's secure storage: values in IndexedDB, encrypted with a non-extractable key.
 * They survive a reload and a restart.
 */
const vault = {
  get: async (name: string, store: SecureNamespace) => {
    const entries = await open('readonly');
    const [key, entry] = await Promise.all([
      result<CryptoKey | undefined>(entries.get(KEY)),
      result<Entry | undefined>(entries.get(nameOf(name, store))),
    ]);
    if (!key || !entry) return null;
    const text = await crypto.subtle.decrypt({ name: CIPHER, iv: entry.iv }, key, entry.data);
    return new TextDecoder().decode(text);
  },
  set: async (name: string, value: string, store: SecureNamespace) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const data = await crypto.subtle.encrypt({ name: CIPHER, iv }, await getOrCreateKey(), text);
    await result((await open('readwrite')).put({ iv, data } satisfies Entry, nameOf(name, store)));
  },
  remove: async (name: string, store: SecureNamespace) => {
    await result((await open('readwrite')).delete(nameOf(name, store)));
  },
};

interface Entry {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const CIPHER = 'AES-GCM';
const TABLE = 'entries';
const KEY = 'key';

const nameOf = (name: string, store: SecureNamespace) => `${store.sharedPreferencesName}.${name}`;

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

const open = async (mode: IDBTransactionMode) =>
  (await (database ??= connect())).transaction(TABLE, mode).objectStore(TABLE);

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

/** Without https there is no Web Crypto: secrets stay in memory until the page is closed. */
const memory = new Map<string, string>();
const inMemory: typeof vault = {
  get: async (name, store) => memory.get(nameOf(name, store)) ?? null,
  set: async (name, value, store) => void memory.set(nameOf(name, store), value),
  remove: async (name, store) => void memory.delete(nameOf(name, store)),
};

export const secrets = globalThis.isSecureContext ? vault : inMemory;
