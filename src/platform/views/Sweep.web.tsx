import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SweepProps } from './Sweep';

/** Moves its children across in a loop, off the JS thread. */
export const Sweep = ({ distance, duration, delay, style, children }: SweepProps) => {
  const view = useRef<View>(null);
  const total = delay + duration;
  useEffect(() => {
    const transform = ['none', 'none', `translateX(${-distance}px)`];
    const keyframes = { transform, offset: [0, delay / total, 1] };
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    const animation = element.animate(keyframes, { duration: total, iterations: Infinity });
    // The browser would go on drawing frames for it after the element has gone.
    return () => animation.cancel();
  }, [distance, delay, total]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
