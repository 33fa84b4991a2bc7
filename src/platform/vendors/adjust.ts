import { ADJUST_TOKEN, ADJUST_URL } from '@/config/settings';
import type { Fields } from '@/model/api';
import { installationId } from '../installation';
import { createOutbox } from './outbox';
import { adjustSdk } from './sdks';

let openLink: (link: string) => void = () => {};

/** The device's id at the attribution service. Server-side events have to carry it. */
export const attributionDeviceId = () => (adjustSdk ? adjustSdk.deviceId() : installationId());

/**
 * The attribution service. It can answer a start report with a deferred deep link: one that was followed
 * before the app was installed.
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
