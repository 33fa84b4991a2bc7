import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { secondTapPlace } from '@/platform/input/doubleTap';
import { useHasJustChanged, useTimeout } from '@/services/hooks';

/** Shorter than a slow double tap, since a guard also holds up a quick user. */
export const TAP_GUARD_MS = 300;

/**
 * Covers a view that has just appeared, so that the second tap of a double tap presses nothing in it. Must be
 * the view's last child.
 */
export const TapGuard = ({ style = StyleSheet.absoluteFill }: { style?: ViewStyle }) => {
  const [isNew, setNew] = useState(true);
  useTimeout(() => setNew(false), TAP_GUARD_MS);
  return isNew && <View collapsable={false} style={style} />;
};

/** A `TapGuard` after each change of `value`, for content that moves or is replaced when it is tapped. */
export const MoveGuard = ({ value }: { value: unknown }) =>
  useHasJustChanged(value, TAP_GUARD_MS) && <TapGuard />;

/** Covers only the spot where a tap has just closed a layer: a quick tap elsewhere is intended. */
export const SecondTapGuard = () => {
  const [place] = useState(secondTapPlace);
  return place && <TapGuard style={place} />;
};
