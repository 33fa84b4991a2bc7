import { AppState } from 'react-native';

/** Whether the user has the app before them. */
export const isInForeground = () =>
  AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

export const onForegroundChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
