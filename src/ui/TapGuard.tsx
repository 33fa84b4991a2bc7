import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeout } from '@/services/hooks';

const DOUBLE_TAP_MS = 300;

/** Stands last in what has just opened or come to light: the second tap of a double tap would press something in it. */
export const TapGuard = () => {
  const [isNew, setNew] = useState(true);
  useTimeout(() => setNew(false), DOUBLE_TAP_MS);
  return isNew && <View collapsable={false} style={StyleSheet.absoluteFill} />;
};
