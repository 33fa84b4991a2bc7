import { MIXPANEL_KEY, MIXPANEL_URL } from '@/config/settings';
import type { Fields } from '@/model/api';
import { makeid } from '@/pure/ids';
import { createOutbox } from './outbox';
import { storage } from '../files/storage';

/** The product-analytics service, by its ingestion API. */
const enqueueEvent = createOutbox<{ event: string; properties: Fields }>({
  address: `${MIXPANEL_URL}/track`,
  pack: (events) => events,
});
const enqueueProfile = createOutbox<Fields>({
  address: `${MIXPANEL_URL}/engage`,
  pack: (changes) => changes,
});

/** Who the user is to the service: the device, until a client is identified. */
interface Identity {
  device: string;
  user?: string;
}

const ENTRY = 'mixpanel';
let identity: Promise<Identity> | undefined;

const load = async () => {
  try {
    const stored = JSON.parse((await storage.get(ENTRY)) ?? '{}') as Partial<Identity>;
    if (stored.device) return stored as Identity;
  } catch {
    // A damaged entry counts as none.
  }
  return keep({ device: makeid(36) });
};

const keep = async (identity: Identity) => {
  await storage.set(ENTRY, JSON.stringify(identity)).catch(() => {});
  return identity;
};

const current = () => (identity ??= load());
const nameOf = ({ device, user }: Identity) => user ?? `$device:${device}`;

export const getDistinctId = async () => nameOf(await current());

/** Attributes further events to this client, along with the device's earlier ones. */
export const identify = (user: string) => {
  identity = current().then((known) => (known.user === user ? known : keep({ ...known, user })));
};

/** From now on events are anonymous. */
export const reset = async () => {
  identity = keep({ device: makeid(36) });
  await identity;
};

export const track = async (event: string, properties: Fields) => {
  const time = Date.now();
  const who = await current();
  enqueueEvent({
    event,
    properties: {
      ...properties,
      token: MIXPANEL_KEY,
      time,
      distinct_id: nameOf(who),
      $device_id: who.device,
      $user_id: who.user,
      $insert_id: makeid(36),
    },
  });
};

export const setProfile = async (properties: Fields) =>
  enqueueProfile({ $token: MIXPANEL_KEY, $distinct_id: await getDistinctId(), $set: properties });

const settled = new Set<string>();

/** Fills in what a client's profile doesn't have yet. Each property is sent once per run. */
export const setProfileOnce = (user: string, properties: Fields) => {
  const unsent = Object.entries(properties).filter(
    ([name, value]) => value && !settled.has(`${user} ${name}`),
  );
  if (unsent.length === 0) return;
  for (const [name] of unsent) settled.add(`${user} ${name}`);
  enqueueProfile({ $token: MIXPANEL_KEY, $distinct_id: user, $set_once: Object.fromEntries(unsent) });
};
