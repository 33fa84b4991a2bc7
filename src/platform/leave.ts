import { AppState } from 'react-native';

/** Calls back whenever the user turns away from the app: it may be ended without a further word. */
export const onLeave = (callback: () => void) => {
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') callback();
  });
};
