import { codepushVersion } from '@/config/constants';
import type { Fields, Id } from '@/model/api';
import { getDistinctId, identify, setProfile, setProfileOnce, track } from '@/platform/vendors/mixpanel';
import { wait } from '@/platform/wait';
import { store } from '@/store';
import { activeAccountSelector, userSelector } from '@/store/selectors';

export interface ButtonDescription {
  buttonPageName?: string;
  buttonName?: string;
  buttonType?: string;
  buttonCddType?: string;
}

/** Loads the distinct id. The rest of the start-up waits for it. */
export const runMixpanel = getDistinctId;

/** Sends a page event, signed in or not. Pages use `trackMixpanelPage`. */
export const mixpanelTrackPage = (page = '', properties: Fields = {}, event = '') =>
  send(event || 'Page Viewed', {
    ...baseProperties(),
    ...properties,
    [event === 'Error Message' ? 'Error Page Name' : 'Page Name']: page,
  });

export const mixpanelTrackButton = (button: ButtonDescription = {}, properties: Fields = {}, event = '') =>
  send(event || 'Click Button', {
    ...baseProperties(),
    'Button Page Name': button.buttonPageName,
    'Button Name': button.buttonName,
    'Button Type': button.buttonType,
    'Button CDD Type': button.buttonCddType,
    ...properties,
  });

const baseProperties = () => {
  const state = store.getState();
  const { id, is_demo_account } = activeAccountSelector(state);
  return {
    'Client ID': userSelector(state).personal_info?.user_id,
    'Account ID': id,
    'Account Variant': is_demo_account ? 'DEMO' : is_demo_account === false && 'LIVE',
    'CPB Version': codepushVersion,
  };
};

const send = (event: string, properties: Fields) => {
  const filled = Object.fromEntries(Object.entries(properties).filter(([, value]) => value));
  // oxlint-disable-next-line no-console
  if (isLogging) console.debug(event, filled);
  void track(event, filled);
};

let isLogging = false;

/** Shows the events in the console of a development build. A release build writes nothing there. */
export const mixpanelSetLoggingEnable = () => {
  isLogging = __DEV__;
};

/** The delay before the first attempt, and before each retry. */
const IDENTIFY_DELAYS_MS = [500, 5000, 5000, 5000, 5000, 5000];

/** For a sign-in: identifies the client by their encrypted id. Does nothing while signed out. */
export const identifyMixpanel = async (getClientId: () => Promise<string | undefined>) => {
  for (const pause of IDENTIFY_DELAYS_MS) {
    await wait(pause);
    try {
      const id = await getClientId();
      if (!id) return;
      identifyClient(id);
      void setProfile({ 'Last Login': new Date().toISOString() });
      return;
    } catch {
      // The next attempt retries.
    }
  }
};

export const identifyClient = (id: string) => {
  identify(id);
  mixpanelPeopleSetLoginOnce(id);
};

const mixpanelPeopleSetLoginOnce = (id: string) => {
  const { user_id, name, email, mobile_phone } = userSelector(store.getState()).personal_info ?? {};
  setProfileOnce(id, {
    $braze_external_id: id,
    'Client ID': text(user_id),
    $name: name,
    $email: email,
    $phone_number: text(mobile_phone),
  });
};

const text = (value: unknown) => (value ? String(value) : undefined);

/** Keeps the client's profile in step with the push settings. */
export const pushNotifPeopleSet = (isAllowed: boolean) => {
  const { id, is_demo_account } = activeAccountSelector(store.getState());
  void setProfile({
    'Is Push Notification Opt In': isAllowed ? 'YES' : 'NO',
    'Account ID': String(id),
    'Account Variant': is_demo_account ? 'Demo' : 'Live',
  });
};

/** Event properties for the pages of the live-account registration. */
export const nationalityMixPanelTrack = (formType = '', nationalityId?: Id, isUnder21 = false) => ({
  'CDD Type': cddType(formType),
  Nationality: nationalityId === 1 ? 'wni' : 'wna',
  ...(isUnder21 && { 'Form Type': 'u21' }),
});

const cddType = (formType: string) => {
  if (formType.includes('full') || (formType.includes('edit') && !formType.includes('simple')))
    return 'standard';
  return formType.includes('upgrade') ? 'upgrade' : 'simple';
};
