import { AppState } from 'react-native';

/** Calls back whenever the app leaves the foreground: it may then be killed without notice. */
export const onBackground = (callback: () => void) => {
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') callback();
  });
};
