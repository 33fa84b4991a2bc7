import { AppState } from 'react-native';

/** Whether the app is active: neither in the background nor interrupted. */
export const isInForeground = () =>
  AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

/** False while the app is merely interrupted, as by Control Centre or a call's banner. */
export const isInBackground = () => AppState.currentState === 'background';

export const onForegroundChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

/** Runs the action at once, or when the user comes back to the app. */
export const whenInForeground = (action: () => void) => {
  if (isInForeground()) return action();
  const stop = onForegroundChange(() => {
    if (!isInForeground()) return;
    stop();
    action();
  });
};
