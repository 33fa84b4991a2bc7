import { ADJUST_TOKEN, ADJUST_URL } from '@/config/settings';
import type { Fields } from '@/model/api';
import { installationId } from '../installation';
import { createOutbox } from './outbox';
import { adjustSdk } from './sdks';

let openLink: (link: string) => void = () => {};

/** What the service knows this device by: a server that reports an event for it has to name this id. */
export const attributionDeviceId = () => (adjustSdk ? adjustSdk.deviceId() : installationId());

/**
 * The attribution service. To the report of a start it can answer with a deferred link: one that was followed
 * before the app was there to open it.
 */
const enqueue = createOutbox<{ name: string; time: string; properties: Fields }>({
  address: ADJUST_URL,
  pack: async (events) => ({
    app_token: ADJUST_TOKEN,
    environment: 'production',
    device: await attributionDeviceId(),
    events,
  }),
  onAnswer: (answer) => {
    const { deeplink } = answer as { deeplink?: unknown };
    if (typeof deeplink === 'string') openLink(deeplink);
  },
});

export const reportAttribution = (name: string, properties: Fields = {}) =>
  adjustSdk
    ? adjustSdk.report(name, properties)
    : enqueue({ name, time: new Date().toISOString(), properties });

export const onDeferredLink = (open: typeof openLink) => {
  openLink = open;
  adjustSdk?.onDeferredLink(open);
};

export const stopAttribution = () => adjustSdk?.stop();
