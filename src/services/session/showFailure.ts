import { showToast } from '@/store/overlays';
import { failureText } from './failure';

/** Shows a sign-in failure in a toast, unless it has been shown already. */
export const showFailure = (failure: unknown) => {
  const text = failureText(failure);
  if (text) showToast(text, 'error');
};
