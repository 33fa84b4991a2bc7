import { storage } from './files/storage';

const ENTRY = 'installation';

let id: Promise<string> | undefined;

/** Identifies this installation to outside services: 32 hex digits, stored permanently. */
export const installationId = () => (id ??= load());

const load = async () => {
  const stored = await storage.get(ENTRY).catch(() => null);
  if (stored) return stored;
  const fresh = Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
  await storage.set(ENTRY, fresh).catch(() => {});
  return fresh;
};
