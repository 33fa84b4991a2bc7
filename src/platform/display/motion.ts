import { AccessibilityInfo } from 'react-native';

let reduced = false;
void AccessibilityInfo.isReduceMotionEnabled().then((answer) => (reduced = answer));
AccessibilityInfo.addEventListener('reduceMotionChanged', (answer) => (reduced = answer));

export const prefersReducedMotion = () => reduced;

/** Whether opacity and position are animated by the native driver. */
export const hasNativeDriver = true;
