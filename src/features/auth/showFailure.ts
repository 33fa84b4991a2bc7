import { failureText, redirectTarget } from '@/pure/signInFailure';
import { reset } from '@/services/navigation';
import { clearInternalSession } from '@/services/storedSession/end';
import { store } from '@/store';
import { closeRootSheets, showToast } from '@/store/overlays';
import { loginSessionSelector } from '@/store/selectors';

/** Shows a sign-in failure in a toast, unless it has been shown already. */
export const showFailure = (failure: unknown) => {
  const text = failureText(failure);
  if (text) showToast(text, 'error');
  loginIfRequired(failure);
};

/** Opens the login page when the server demands it. Lacking only a PIN doesn't end an open session. */
export const loginIfRequired = (failure: unknown) => {
  const isSignedIn = loginSessionSelector(store.getState());
  const target = redirectTarget(failure);
  if (target !== 'LOGIN_PAGE' && (isSignedIn || target !== 'SETTING_PIN_PAGE')) return false;
  closeRootSheets();
  reset('Login');
  if (isSignedIn) void clearInternalSession();
  return true;
};
