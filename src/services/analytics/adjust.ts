import { onDeferredLink, reportAttribution, stopAttribution } from '@/platform/vendors/adjust';
import { listenToLinks } from '@/platform/linking/links';
import { store } from '@/store';
import { userSelector } from '@/store/selectors';
import { whenIdentified } from './identified';

let stopListening = () => {};

/** Starts attribution, and passes on every deep link that it delivers. */
export const adjustConfigInit = (handleDeepLink: (link: { url: string }) => void) => {
  const open = (url: string) => handleDeepLink({ url });
  unmountAdjust();
  onDeferredLink(open);
  stopListening = listenToLinks(open);
  reportAttribution('session');
};

export const unmountAdjust = () => {
  stopListening();
  stopAttribution();
};

/** Reports what a client did, by one of the tokens in ADJUST_EVT. Waits until the client is known. */
export const adjustEvent = (token = '') => {
  if (!token) return;
  whenIdentified((external_id) => {
    const { user_id, email, name } = userSelector(store.getState()).personal_info ?? {};
    reportAttribution(token, {
      client_id: String(user_id ?? ''),
      client_email: email,
      client_name: name,
      external_id,
    });
  });
};

export const setAttributionPushToken = (push_token: string) =>
  reportAttribution('push_token', { push_token });
