import { Adjust, AdjustConfig, AdjustDeeplink, AdjustEvent } from 'react-native-adjust';
import { ADJUST_TOKEN } from '@/config/settings';
import type { Fields } from '@/model/api';
import { ignoreErrors } from './ignoreErrors';

let openLink: (link: string) => void = () => {};

export const onDeferredLink = (open: typeof openLink) => {
  openLink = open;
};

/** Any name but these three is an event's token. */
export const report = ignoreErrors((name: string, properties: Fields = {}) => {
  if (name === 'session') start();
  else if (name === 'push_token') Adjust.setPushToken(String(properties.push_token));
  else if (name === 'open_url') Adjust.processDeeplink(new AdjustDeeplink(String(properties.url)));
  else track(name, properties);
});

export const deviceId = () => new Promise<string>((resolve) => Adjust.getAdid((adid) => resolve(adid ?? '')));

export const stop = ignoreErrors(() => Adjust.componentWillUnmount());

const start = () => {
  const config = new AdjustConfig(ADJUST_TOKEN, AdjustConfig.EnvironmentProduction);
  config.enableSendingInBackground();
  // If the library opened it too, the link would arrive a second time through the system.
  config.disableDeferredDeeplinkOpening();
  config.setDeferredDeeplinkCallback(({ deeplink }) => openLink(deeplink));
  Adjust.initSdk(config);
};

const track = (token: string, parameters: Fields) => {
  const event = new AdjustEvent(token);
  for (const [key, value] of Object.entries(parameters))
    if (value) event.addCallbackParameter(key, String(value));
  Adjust.trackEvent(event);
};
