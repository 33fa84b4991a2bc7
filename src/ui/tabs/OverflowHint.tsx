import { LinearGradient } from 'expo-linear-gradient';
import { type RefObject, useRef, useState } from 'react';
import type { LayoutRectangle, ScrollView, ScrollViewProps } from 'react-native';
import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

/** Less than this much hidden content is only a tab's padding. */
const TOLERANCE = 8;
const HINT_WIDTH = 36;

type Side = 'left' | 'right';

/** Tells on which sides a horizontal scroll view has hidden content, and scrolls there. */
export const useOverflow = (list: RefObject<ScrollView | null>) => {
  const { wp } = useSizes();
  const metrics = useRef({ offset: 0, width: 0, contentWidth: 0 });
  const [left, setLeft] = useState(false);
  const [right, setRight] = useState(false);
  const update = (change: Partial<typeof metrics.current>) => {
    const { offset, width, contentWidth } = Object.assign(metrics.current, change);
    setLeft(offset > TOLERANCE);
    setRight(width > 0 && contentWidth - width - offset > TOLERANCE);
  };
  const current = useRef<LayoutRectangle>(undefined);
  /** Moves the row so that no hint lies over this place. */
  const reveal = (place?: LayoutRectangle, animated = false) => {
    current.current = place;
    const { offset, width, contentWidth } = metrics.current;
    if (!place || !width || !contentWidth) return;
    const least = place.x + place.width + wp(HINT_WIDTH) - width;
    const most = Math.min(place.x - wp(HINT_WIDTH), contentWidth - width);
    const next = Math.max(0, Math.min(Math.max(offset, least), most));
    if (next !== offset) list.current?.scrollTo({ x: next, animated });
  };
  const measure = (change: Partial<typeof metrics.current>) => {
    update(change);
    reveal(current.current);
  };
  const scrollProps: ScrollViewProps = {
    scrollEventThrottle: 32,
    onScroll: ({ nativeEvent }) => update({ offset: nativeEvent.contentOffset.x }),
    onLayout: ({ nativeEvent }) => measure({ width: nativeEvent.layout.width }),
    onContentSizeChange: (contentWidth) => measure({ contentWidth }),
  };
  const scrollOn = (side: Side) => {
    const { offset, width, contentWidth } = metrics.current;
    const next = offset + (side === 'left' ? -1 : 1) * width * 0.7;
    list.current?.scrollTo({ x: Math.max(0, Math.min(next, contentWidth - width)) });
  };
  return { left, right, scrollProps, scrollOn, reveal };
};

interface OverflowHintProps {
  side: Side;
  /** A hex colour, such as `#fff` or `#25303c`. */
  background: string;
  onPress: (side: Side) => void;
}

/** A fade with a chevron, over the edge behind which a row goes on. A press scrolls there. */
export const OverflowHint = ({ side, background, onPress }: OverflowHintProps) => {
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
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => onPress(side)}
        style={[styles.button, styles[side]]}
      >
        <Icon name={`chevron-${side}`} size={16} color={theme.metagroup} />
      </Pressable>
    </LinearGradient>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  hint: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: wp(HINT_WIDTH),
  },
  button: { flex: 1, justifyContent: 'center' },
  left: { left: 0, alignItems: 'flex-start' },
  right: { right: 0, alignItems: 'flex-end' },
}));
