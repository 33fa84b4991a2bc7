import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dropsSecondTap } from '@/platform/input/doubleTap';
import { useTimeout } from '@/services/hooks';

const DOUBLE_TAP_MS = 300;

/** Stands last in what takes another's place: the second tap of a double tap would press something in it. */
export const TapGuard = () => {
  const [isNew, setNew] = useState(true);
  useTimeout(() => setNew(false), DOUBLE_TAP_MS);
  return isNew && <View collapsable={false} style={StyleSheet.absoluteFill} />;
};

/** The same for a page or a layer that opens or comes to light. */
export const EntranceGuard = () => !dropsSecondTap && <TapGuard />;
