import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { secondTapPlace } from '@/platform/input/doubleTap';
import { useDebounce, useTimeout } from '@/services/hooks';

export const DOUBLE_TAP_MS = 300;

/** Stands last in what has just opened or come to light: the second tap of a double tap would press something in it. */
export const TapGuard = ({ style = StyleSheet.absoluteFill }: { style?: ViewStyle }) => {
  const [isNew, setNew] = useState(true);
  useTimeout(() => setNew(false), DOUBLE_TAP_MS);
  return isNew && <View collapsable={false} style={style} />;
};

/** The same where a tap puts one thing in another's place: guards after each change of `value`. */
export const MoveGuard = ({ value }: { value: unknown }) =>
  useDebounce(value, DOUBLE_TAP_MS) !== value && <TapGuard />;

/** Stands over what a closed layer has uncovered, only where it was tapped: a quick press elsewhere is meant. */
export const SecondTapGuard = () => {
  const [place] = useState(secondTapPlace);
  return place && <TapGuard style={place} />;
};
