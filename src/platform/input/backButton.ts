import { BackHandler } from 'react-native';

/**
 * Calls the handler on a back press, the newest handler first. One that returns true stops the others. If none does,
 * the app exits.
 */
export const onBackPress = (handler: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

/** Only a browser's frames leave something behind. */
export const trackFrame = () => () => {};
