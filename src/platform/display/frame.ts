import { Dimensions, StatusBar } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** The size of the area that the app draws in. */
export const frameSize = (): Size => Dimensions.get('window');

/** The size of the whole screen, system bars included. */
export const screenSize = (): Size => Dimensions.get('screen');

export const statusBarHeight = () => StatusBar.currentHeight ?? 0;

/** A phone always shows the whole frame, so there is nothing to scroll. */
export const bringIntoWindow = (_view: unknown) => {};

export const onFrameChange = (listener: () => void) => {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
};
