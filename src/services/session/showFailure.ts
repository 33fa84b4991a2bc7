import { showToast } from '@/store/overlays';
import { failureText } from './failure';

/** Tells the user why a step of a sign-in failed, unless they know. */
export const showFailure = (failure: unknown) => {
  const text = failureText(failure);
  if (text) showToast(text, 'error');
};
