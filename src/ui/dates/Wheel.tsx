import { useEffect, useState } from 'react';
import { ScrollView, Text, View, type ColorValue, type ScrollViewProps } from 'react-native';
import { keyProps } from '@/platform/input/desktop';
import { roleProps } from '@/platform/input/roles';
import { nz } from '../sizes';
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
/** The labels stand in the screen reader's menu. */
const ACTIONS = [
  { name: 'increment', label: 'Berikutnya' },
  { name: 'decrement', label: 'Sebelumnya' },
];
const ROW_HEIGHT = 36;
const rowHeight = () => nz(ROW_HEIGHT);
const scrollToRow = (list: ScrollView | null, row: number) =>
  list?.scrollTo({ y: row * rowHeight(), animated: false });

/** One column of the date picker. The middle row is the selected one. */
export const Wheel = ({ name, labels, row, onChange, color }: WheelProps) => {
  const styles = useStyles();
  const [list, setList] = useState<ScrollView | null>(null);
  const [middle, setMiddle] = useState(row);

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const next = Math.round(nativeEvent.contentOffset.y / rowHeight());
    if (next === middle || !labels[next]) return;
    setMiddle(next);
    onChange(next);
  };

  // A row beyond the limits is corrected by the parent; scroll there once the wheel has settled.
  useEffect(() => {
    if (middle === row) return;
    const timer = setTimeout(() => scrollToRow(list, row), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [list, middle, row]);

  // Doesn't wait for the scroll event: the next key press can come before it.
  const select = (next: number) => {
    if (!labels[next]) return;
    setMiddle(next);
    onChange(next);
    scrollToRow(list, next);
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
        snapToInterval={nz(ROW_HEIGHT)}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        onContentSizeChange={() => scrollToRow(list, row)}
      >
        {['', '', ...labels, '', ''].map((label, index) => (
          <Text
            key={index}
            // The rows keep their height, by which the wheel counts.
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

const useStyles = createUseStyles(() => ({
  wheel: { flexGrow: 1, height: rowHeight() * 5, borderRadius: nz(8) },
  row: {
    height: rowHeight(),
    fontFamily: fonts.regular,
    fontSize: nz(14),
    lineHeight: rowHeight(),
    textAlign: 'center',
    opacity: 0.5,
  },
  picked: { fontFamily: fonts.bold, opacity: 1 },
}));
