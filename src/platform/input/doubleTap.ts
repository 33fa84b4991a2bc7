import type { GestureResponderEvent, ViewStyle } from 'react-native';
import { uptime } from '../uptime';

/** Longer than a double tap, since a layer closes a little after the tap on it. */
const RECENT_TAP_MS = 500;
const DOUBLE_TAP_WIDTH = 60;

let last: { pageX: number; pageY: number; at: number } | undefined;

/** Props for the view of a page or a layer, which record where and when it was last tapped. */
export const pageProps: object = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    last = { pageX, pageY, at: uptime() };
    return false;
  },
};

/** Whether a double tap's second tap on another page or layer is ignored without a `TapGuard`. */
export const dropsSecondTap: boolean = false;

/** Where in the window the second tap would fall, if there has just been a first one. */
export const secondTapPlace = (): ViewStyle | undefined =>
  last && uptime() - last.at < RECENT_TAP_MS
    ? {
        position: 'absolute',
        left: last.pageX - DOUBLE_TAP_WIDTH / 2,
        top: last.pageY - DOUBLE_TAP_WIDTH / 2,
        width: DOUBLE_TAP_WIDTH,
        height: DOUBLE_TAP_WIDTH,
      }
    : undefined;
