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

/** Opens the login page when the server accepts nothing else any more. */
export const loginIfRequired = (failure: unknown) => {
  const isRequired = ['LOGIN_PAGE', 'SETTING_PIN_PAGE'].includes(redirectTarget(failure));
  if (!isRequired) return false;
  closeRootSheets();
  reset('Login');
  if (loginSessionSelector(store.getState())) void clearInternalSession();
  return true;
};
