import { View } from 'react-native';
import type { SweepProps } from './Sweep';

/** Moves its children across again and again, beside the script. */
export const Sweep = ({ distance, duration, delay, style, children }: SweepProps) => {
  const total = delay + duration;
  const start = (view: unknown) => {
    const transform = ['none', 'none', `translateX(${-distance}px)`];
    const crossing = { transform, offset: [0, delay / total, 1] };
    if (view instanceof HTMLElement) view.animate(crossing, { duration: total, iterations: Infinity });
  };
  return (
    <View ref={start} style={style}>
      {children}
    </View>
  );
};
