import { useEffect, useState } from 'react';
import { ScrollView, Text, View, type ColorValue, type ScrollViewProps } from 'react-native';
import { keyProps } from '@/platform/input/desktop';
import { roleProps } from '@/platform/input/roles';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts } from '../theme';

interface WheelProps {
  /** The accessibility label. */
  name: string;
  labels: string[];
  row: number;
  onChange: (row: number) => void;
  color: ColorValue;
}

/** A wheel that hasn't moved this long has settled. */
const SETTLE_MS = 150;
/** The labels appear in the screen reader's menu. */
const ACTIONS = [
  { name: 'increment', label: 'Berikutnya' },
  { name: 'decrement', label: 'Sebelumnya' },
];
const ROW_HEIGHT = 36;
const scrollTo = (list: ScrollView | null, y: number) => list?.scrollTo({ y, animated: false });

/** One column of the date picker. The middle row is the selected one. */
export const Wheel = ({ name, labels, row, onChange, color }: WheelProps) => {
  const styles = useStyles();
  const rowHeight = useSizes().nz(ROW_HEIGHT);
  const [list, setList] = useState<ScrollView | null>(null);
  const [middle, setMiddle] = useState(row);

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const next = Math.round(nativeEvent.contentOffset.y / rowHeight);
    if (next === middle || !labels[next]) return;
    setMiddle(next);
    onChange(next);
  };

  // The parent corrects a row beyond the limits: scroll to the corrected one once the wheel has settled.
  useEffect(() => {
    if (middle === row) return;
    const timer = setTimeout(() => scrollTo(list, row * rowHeight), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [list, middle, row, rowHeight]);

  // Doesn't wait for the scroll event: the next key press can come before it.
  const select = (next: number) => {
    if (!labels[next]) return;
    setMiddle(next);
    onChange(next);
    scrollTo(list, next * rowHeight);
  };
  const up = () => select(row - 1);
  const down = () => select(row + 1);
  return (
    <View
      accessible
      {...roleProps('slider')}
      aria-label={name}
      aria-valuenow={row}
      aria-valuemin={0}
      aria-valuemax={labels.length - 1}
      aria-valuetext={labels[row]}
      tabIndex={0}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'increment' ? down() : up())}
      {...keyProps({ ArrowUp: up, ArrowDown: down })}
      style={styles.wheel}
    >
      <ScrollView
        ref={setList}
        tabIndex={-1}
        importantForAccessibility="no-hide-descendants"
        pagingEnabled
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        onContentSizeChange={() => scrollTo(list, row * rowHeight)}
      >
        {['', '', ...labels, '', ''].map((label, index) => (
          <Text
            key={index}
            // The rows' height is fixed, to compute the selected one from the scroll position. Larger text
            // would be cut off.
            allowFontScaling={false}
            onPress={label ? () => select(index - 2) : undefined}
            style={[styles.row, { color }, index - 2 === middle && styles.picked]}
          >
            {label}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  wheel: { flexGrow: 1, height: nz(ROW_HEIGHT) * 5, borderRadius: nz(8) },
  row: {
    height: nz(ROW_HEIGHT),
    fontFamily: fonts.regular,
    fontSize: nz(14),
    lineHeight: nz(ROW_HEIGHT),
    textAlign: 'center',
    opacity: 0.5,
  },
  picked: { fontFamily: fonts.bold, opacity: 1 },
}));
