import { reportError } from '@/platform/vendors/errorReports';
import { currentPage, isOpen } from '@/services/navigation';
import { sessionScope } from '@/services/scopes';
import { onSessionEnd } from '@/services/storedSession/end';
import { store } from '@/store';
import { closeAlert } from '@/store/overlays';
import { setBranchLoginCallback, setDeeplinkReferrall, setIsActivationReferral } from '@/store/general';
import type { RootState } from '@/store/root';
import { accountIdSelector, loginSessionSelector } from '@/store/selectors';

/** Pending actions are dropped when the session ends: they must not run for the next user. */
onSessionEnd(() => {
  store.dispatch(setBranchLoginCallback(null));
  store.dispatch(setDeeplinkReferrall(false));
  store.dispatch(setIsActivationReferral({ isReactivation: false, visible: false }));
});

export const isSignedIn = () => loginSessionSelector(store.getState());

/** The choice of an account follows on the agreement, too. */
const CHOICE_PAGES = ['ppaAgreement', 'AccountSelection'] as const;

/**
 * Runs now, or after the next sign-in, which ends with the choice of an account. A newer link replaces a
 * waiting one.
 */
export const whenSignedIn = (action: () => unknown) => {
  const hasAccount = accountIdSelector(store.getState()) && !CHOICE_PAGES.some(isOpen);
  const isChoosingAccount = !hasAccount && !isOpen('Dashboard');
  if (isSignedIn() && !isChoosingAccount) void run(action);
  else store.dispatch(setBranchLoginCallback(() => void run(action)));
};

export const later = (action: () => unknown, delay = 500) => {
  const session = sessionScope.current();
  setTimeout(() => void session.run(() => run(action)), delay);
};

/** Polls the store every 500 ms until `find` returns a value, or the user goes to another page. */
export const whenLoaded = <Found>(
  find: (state: RootState) => Found | false | undefined,
  action: (found: Found) => unknown,
  page = currentPage()?.key,
): void =>
  later(() => {
    if (currentPage()?.key !== page) return;
    const found = find(store.getState());
    return found ? action(found) : whenLoaded(find, action, page);
  });

/** The page to which the last link has led. */
let linkedPage: string | undefined;

const run = async (action: () => unknown) => {
  try {
    await action();
  } catch (failure) {
    await reportError(failure);
  }
  const page = currentPage();
  // The dashboard doesn't count: an alert over it needn't be about the link.
  linkedPage = page?.name === 'Dashboard' ? undefined : page?.key;
};

/** Closes an alert over the last link's page before the next link opens its own. */
export const closeLinkedAlert = () => {
  if (linkedPage && currentPage()?.key === linkedPage) closeAlert();
};
