import type { Fields } from '@/model/api';
import { store } from '@/store';
import { brazeTrIdSelector } from '@/store/selectors';
import { type ButtonDescription, mixpanelTrackButton, mixpanelTrackPage, identifyClient } from './mixpanel';

/** Pages that are seen before anyone has signed in. Others are reported once the client is known. */
const isPublicPage = (page: string) =>
  /Login|Prelogin/.test(page) || page === 'Register Demo' || page === 'Other Change Password';

const clientId = () => brazeTrIdSelector(store.getState());

export const trackMixpanelPage = (page = '', properties?: Fields, event?: string) => {
  if (isPublicPage(page)) return mixpanelTrackPage(page, properties, event);
  const id = clientId();
  if (!id) return;
  mixpanelTrackPage(page, properties, event);
  identifyClient(id);
};

export const trackMixpanelButton = (button?: ButtonDescription, properties?: Fields, event?: string) => {
  if (clientId()) mixpanelTrackButton(button, properties, event);
};
