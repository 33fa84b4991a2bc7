import { BackHandler } from 'react-native';

/** The newest first. */
const handlers: (() => boolean)[] = [];

/**
 * Calls the handler on a back press, the newest handler first. One that returns true stops the others. If
 * none does, the app exits.
 */
export const onBackPress = (handler: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  handlers.unshift(handler);
  return () => {
    subscription.remove();
    handlers.splice(handlers.indexOf(handler), 1);
  };
};

/** An iPhone has no back button, but its screen reader has a gesture to leave a sheet or a page. */
export const escapeProps = { onAccessibilityEscape: () => void handlers.some((handler) => handler()) };

/** Only a browser keeps a frame's pages in its history. */
export const trackFrame = () => () => {};
