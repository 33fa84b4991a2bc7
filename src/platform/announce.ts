import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** A tap often moves the screen reader too, and what it reads there would cut off an earlier announcement. */
const DELAY_MS = 800;
const waiting = new Map<string, string>();

/**
 * Makes the phone's screen reader say a text. Texts that come at once, such as a form's errors, are said in
 * order, but only the latest of each topic.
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
 * Makes screen readers say a text that appears or changes by itself. The returned props go on the text's
 * view, which is enough for browsers. React Native has live regions only on Android, and they miss a text
 * that has just appeared, so phones use `announce`.
 */
export const useLiveText = (text: string | undefined): object => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
  return {};
};
