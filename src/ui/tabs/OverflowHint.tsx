import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { Icon } from '../Icon';
import { wp } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

/** Less than this much hidden content is only a tab's padding. */
const TOLERANCE = 8;

/** On which sides a horizontal scroll view has content out of sight. */
export const useOverflow = () => {
  const metrics = useRef({ offset: 0, width: 0, contentWidth: 0 });
  const [left, setLeft] = useState(false);
  const [right, setRight] = useState(false);
  const update = (change: Partial<typeof metrics.current>) => {
    const { offset, width, contentWidth } = Object.assign(metrics.current, change);
    setLeft(offset > TOLERANCE);
    setRight(width > 0 && contentWidth - width - offset > TOLERANCE);
  };
  const scrollProps: ScrollViewProps = {
    scrollEventThrottle: 32,
    onScroll: ({ nativeEvent }) => update({ offset: nativeEvent.contentOffset.x }),
    onLayout: ({ nativeEvent }) => update({ width: nativeEvent.layout.width }),
    onContentSizeChange: (contentWidth) => update({ contentWidth }),
  };
  return { left, right, scrollProps };
};

/** A fade with a chevron, over the edge behind which a row goes on. Its ground is a colour like `#fff`. */
export const OverflowHint = ({ side, background }: { side: 'left' | 'right'; background: string }) => {
  const styles = useStyles();
  const edge = side === 'left' ? 0 : 1;
  // iOS fades to 'transparent' through black.
  const clear = background.length === 7 ? `${background}00` : `${background}0`;
  return (
    <LinearGradient
      aria-hidden
      colors={[background, clear]}
      locations={[0.5, 1]}
      start={{ x: edge, y: 0 }}
      end={{ x: 1 - edge, y: 0 }}
      style={[styles.hint, styles[side]]}
    >
      <Icon name={`chevron-${side}`} size={wp(16)} color={theme.metagroup} />
    </LinearGradient>
  );
};

const useStyles = createUseStyles(() => ({
  hint: {
    position: 'absolute',
    top: 0,
    bottom: 2,
    width: wp(36),
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  left: { left: 0, alignItems: 'flex-start' },
  right: { right: 0, alignItems: 'flex-end' },
}));
