import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type ViewStyle } from 'react-native';

export interface SweepProps {
  /** How far the children move to the left. */
  distance: number;
  /** In milliseconds: the time of one pass, and the wait before each. */
  duration: number;
  delay: number;
  style: ViewStyle;
  children: ReactNode;
}

/** Moves its children across in a loop, off the JS thread. */
export const Sweep = ({ distance, duration, delay, style, children }: SweepProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  const total = delay + duration;
  useEffect(() => {
    const timing = { toValue: 1, duration: total, easing: Easing.linear, useNativeDriver: true };
    const loop = Animated.loop(Animated.timing(progress, timing));
    loop.start();
    return () => loop.stop();
  }, [progress, total]);
  const range = { inputRange: [0, delay / total, 1], outputRange: [0, 0, -distance] };
  return (
    <Animated.View style={[style, { transform: [{ translateX: progress.interpolate(range) }] }]}>
      {children}
    </Animated.View>
  );
};
