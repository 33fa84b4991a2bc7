import { LinearGradient } from 'expo-linear-gradient';
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PlaceholderShape } from '@/config/constants';
import { animatesNatively, prefersReducedMotion } from '@/platform/motion';
import { wp } from './sizes';
import { createUseStyles } from './styles';

type Colours = readonly [string, string, ...string[]];

interface ContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  colorLinearGradient?: Colours;
  /** How long a sweep takes, and the pause after it. */
  duration?: number;
  delay?: number;
}

const SweepContext = createContext<{ progress: Animated.Value; colours: Colours } | undefined>(undefined);

/** Lets a band of light sweep over the blocks inside it, in step. */
export const LoadingPlaceholderContainer = ({
  children,
  style,
  colorLinearGradient: colours = ['#eeeeee', '#dddddd', '#eeeeee'],
  duration,
  delay,
}: ContainerProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersReducedMotion()) return;
    const sweep = { toValue: 1, duration: duration || 1000, useNativeDriver: animatesNatively };
    const loop = Animated.loop(
      Animated.sequence([Animated.timing(progress, sweep), Animated.delay(delay || 1000)]),
    );
    loop.start();
    return () => loop.stop();
  }, [progress, duration, delay]);
  return (
    <SweepContext value={{ progress, colours }}>
      <View role="progressbar" aria-label="Memuat" style={style}>
        {children}
      </View>
    </SweepContext>
  );
};

interface PlaceholderProps {
  shape?: PlaceholderShape;
  loopingCounts?: number;
  style?: StyleProp<ViewStyle>;
  /** For the first block, the second, and so on. */
  styleLoop?: StyleProp<ViewStyle>[];
  children?: ReactNode;
}

/** Grey blocks in the shape of what is to come. */
export const LoadingPlaceholder = ({
  shape,
  loopingCounts = 1,
  style,
  styleLoop = [],
  children,
}: PlaceholderProps) => {
  const styles = useStyles();
  return Array.from({ length: loopingCounts }, (_, index) => (
    <View key={index} style={[styles.block, shape && styles[shape], style, styleLoop[index]]}>
      <Sweep />
      {children}
    </View>
  ));
};

const Sweep = () => {
  const styles = useStyles();
  const sweep = use(SweepContext);
  if (!sweep) return null;
  const translateX = sweep.progress.interpolate({ inputRange: [0, 1], outputRange: [wp(-120), wp(360)] });
  return (
    <Animated.View style={[styles.sweep, { transform: [{ translateX }] }]}>
      <LinearGradient
        colors={sweep.colours}
        start={{ x: 1, y: 0 }}
        end={{ x: 0, y: 0 }}
        style={styles.band}
      />
    </Animated.View>
  );
};

/** A form field that is still loading. */
export const TopVolumeLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      <LoadingPlaceholder shape="RECTANGLE" style={styles.field} />
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(() => ({
  block: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    overflow: 'hidden',
    width: wp(150),
    height: wp(20),
    marginTop: wp(6),
    borderRadius: wp(10),
    backgroundColor: '#eeeeee',
  },
  CIRCLE: { width: wp(100), height: wp(100), borderRadius: wp(50) },
  RECTANGLE: { width: wp(150), height: wp(250) },
  SQUARE: { width: wp(150), height: wp(150) },
  sweep: { position: 'absolute', top: 0, bottom: 0, left: 0, width: wp(120) },
  band: { flex: 1 },
  field: { width: '100%', height: wp(50), marginTop: wp(15) },
}));
