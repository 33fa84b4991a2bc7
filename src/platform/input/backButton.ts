import { BackHandler } from 'react-native';

/**
 * Calls the handler when the user goes back. The newest is asked first; one that returns true has dealt with
 * it, and the others aren't asked. When none has, the user leaves the app.
 */
export const onBackPress = (handler: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
