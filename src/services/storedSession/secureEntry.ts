import type { SecureNamespace } from '@/config/secureNames';
import { secrets } from '@/platform/security/secrets';

const TIMEOUT_MS = 10_000;

/** Rejects after ten seconds: an access that the phone cuts off in the background may never be answered. */
export const answered = <Result>(access: Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject('The storage does not answer'), TIMEOUT_MS);
    access.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** One JSON record in the device's secure storage. */
export const secureEntry = <Value>(name: string, store: SecureNamespace) => ({
  /** Null when nothing is stored. */
  read: async (): Promise<Value | null> =>
    JSON.parse((await answered(secrets.get(name, store))) || 'null') as Value | null,
  write: (value: Value) => answered(secrets.set(name, JSON.stringify(value), store)),
  /** Never rejects: a storage failure must not block a sign-out. */
  remove: () => answered(secrets.remove(name, store)).catch(() => {}),
});
