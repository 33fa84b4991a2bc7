import { storage } from './storage';

const ENTRY = 'installation';

let id: Promise<string> | undefined;

/** Tells this installation from others, for services outside: 32 hexadecimal digits, kept for good. */
export const installationId = () => (id ??= load());

const load = async () => {
  const stored = await storage.get(ENTRY).catch(() => null);
  if (stored) return stored;
  const fresh = Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
  await storage.set(ENTRY, fresh).catch(() => {});
  return fresh;
};
