import { AppState } from 'react-native';

/** Whether the app is active: neither in the background nor interrupted. */
export const isInForeground = () =>
  AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

export const onForegroundChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
