import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { hasNativeDriver, prefersReducedMotion } from '@/platform/display/motion';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const ROUND_MS = 2400;
const HEIGHT = 150;
/** Each candle's body: its distance from the chart's top, and its height. */
const CANDLES = [
  [88, 36],
  [70, 32],
  [76, 26],
  [46, 44],
  [54, 24],
  [20, 46],
] as const;
const FALLING = [2, 4];

/** A chart that draws itself, candle by candle, while an order is under way. */
export const Waiting = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = { toValue: 1, duration: ROUND_MS, easing: Easing.linear, useNativeDriver: hasNativeDriver };
    const loop = Animated.loop(Animated.timing(progress, round));
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const candle = ([top, height]: (typeof CANDLES)[number], index: number) => {
    const start = index * 0.1;
    const during = (outputRange: number[]) =>
      progress.interpolate({ inputRange: [0, start + 0.001, start + 0.14, 0.88, 1], outputRange });
    const opacity = during([0.12, 0.12, 1, 1, 0.12]);
    const translateY = prefersReducedMotion() ? 0 : during([wp(14), wp(14), 0, 0, wp(14)]);
    const color = FALLING.includes(index) ? styles.falling : styles.rising;
    return (
      <Animated.View key={top} style={[styles.candle, { opacity, transform: [{ translateY }] }]}>
        <View style={[styles.wick, color, { top: wp(top - 13), height: wp(height + 26) }]} />
        <View style={[styles.body, color, { top: wp(top), height: wp(height) }]} />
      </Animated.View>
    );
  };
  return (
    <View accessible role="progressbar" aria-label="Memuat" style={styles.page}>
      <View style={styles.chart}>{CANDLES.map(candle)}</View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.stepBg },
  chart: {
    flexDirection: 'row',
    gap: wp(12),
    height: wp(HEIGHT),
    paddingHorizontal: wp(14),
    borderBottomWidth: 1,
    borderBottomColor: theme.suspended,
  },
  candle: { width: wp(21), height: '100%', alignItems: 'center' },
  wick: { position: 'absolute', width: wp(3), borderRadius: wp(1.5) },
  body: { position: 'absolute', width: '100%', borderRadius: wp(4) },
  rising: { backgroundColor: theme.mainColor },
  falling: { backgroundColor: theme.red1 },
}));
