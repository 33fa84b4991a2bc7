import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** A tap often moves the reader's focus too, and what is read there would cut an earlier announcement off. */
const DELAY_MS = 800;
const waiting = new Map<string, string>();

/**
 * Has the phone's screen reader say a text. What comes at once, such as the errors of a form, is said in order; of one
 * topic only the latest.
 */
export const announce = (text: string, topic = text) => {
  if (waiting.size === 0) setTimeout(sayAll, DELAY_MS);
  waiting.set(topic, text);
};

const sayAll = () => {
  AccessibilityInfo.announceForAccessibilityWithOptions([...waiting.values()].join('\n'), { queue: true });
  waiting.clear();
};

/**
 * Has screen readers say a text that appears or changes by itself. The props go on its view: a browser needs no more,
 * while React Native has such live regions on Android only, and there not for what has just appeared.
 */
export const useLiveText = (text: string | undefined): object => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
  return {};
};
