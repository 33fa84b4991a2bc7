import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver, prefersReducedMotion } from '@/platform/display/motion';

/** Runs from 0 to 1 once, on mount. */
export const useEntrance = (duration = 200) => {
  const [progress] = useState(() => new Animated.Value(prefersReducedMotion() ? 1 : 0));
  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [progress, duration]);
  return progress;
};

/** Animates between 0 and 1 as something turns off and on. */
export const useToggleAnimation = (isOn: boolean) => {
  const [progress] = useState(() => new Animated.Value(Number(isOn)));
  const last = useRef(isOn);
  useEffect(() => {
    if (last.current === isOn) return;
    last.current = isOn;
    Animated.timing(progress, {
      toValue: Number(isOn),
      duration: prefersReducedMotion() ? 0 : 150,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [progress, isOn]);
  return progress;
};
