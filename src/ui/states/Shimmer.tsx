import { LinearGradient } from 'expo-linear-gradient';
import { createContext, use } from 'react';
import { prefersReducedMotion } from '@/platform/display/motion';
import { Sweep } from '@/platform/views/Sweep';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';

export interface Shimmer {
  colorLinearGradient?: readonly [string, string, ...string[]];
  /** In milliseconds: the band crosses in `duration`, then stays away for `delay`. */
  duration?: number;
  delay?: number;
}

export const ShimmerContext = createContext<Shimmer | undefined>(undefined);

export const GREYS = ['#eeeeee', '#dddddd', '#eeeeee'] as const;

/** The band that crosses a grey block, at the same time in all blocks of a container. */
export const ShimmerBand = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const shimmer = use(ShimmerContext);
  if (!shimmer || prefersReducedMotion()) return null;
  const { colorLinearGradient = GREYS, duration, delay } = shimmer;
  return (
    <Sweep distance={wp(480)} duration={duration || 1000} delay={delay || 1000} style={styles.band}>
      <LinearGradient colors={colorLinearGradient} {...leftwards} style={styles.fill} />
    </Sweep>
  );
};

const leftwards = { start: { x: 1, y: 0 }, end: { x: 0, y: 0 } };

const useStyles = createUseStyles(({ wp }) => ({
  band: { position: 'absolute', top: 0, bottom: 0, left: wp(360), width: wp(120), pointerEvents: 'none' },
  fill: { flex: 1 },
}));
