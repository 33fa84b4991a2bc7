import { useEffect, useState } from 'react';
import { ScrollView, Text, View, type ColorValue, type ScrollViewProps } from 'react-native';
import { keyProps } from '@/platform/desktop';
import { nz } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts } from '../theme';

interface WheelProps {
  /** What a screen reader calls it. */
  name: string;
  labels: string[];
  row: number;
  onTurn: (row: number) => void;
  color: ColorValue;
}

/** A wheel that hasn't moved for so long, in ms, is at rest. */
const REST = 150;
const rowHeight = () => nz(36);
const turn = (list: ScrollView | null, row: number) =>
  list?.scrollTo({ y: row * rowHeight(), animated: false });

/** A column of rows to turn. The one in the middle is picked. */
export const Wheel = ({ name, labels, row, onTurn, color }: WheelProps) => {
  const styles = useStyles();
  const [list, setList] = useState<ScrollView | null>(null);
  const [middle, setMiddle] = useState(row);

  const follow: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const next = Math.round(nativeEvent.contentOffset.y / rowHeight());
    if (next === middle || !labels[next]) return;
    setMiddle(next);
    onTurn(next);
  };

  // A turn can lead beyond the limits. What came of it shows once the finger has let the wheel go.
  useEffect(() => {
    if (middle === row) return;
    const rest = setTimeout(() => turn(list, row), REST);
    return () => clearTimeout(rest);
  }, [list, middle, row]);

  const up = () => turn(list, middle - 1);
  const down = () => turn(list, middle + 1);
  return (
    <View
      accessible
      role="slider"
      aria-label={name}
      aria-valuenow={row}
      aria-valuemin={0}
      aria-valuemax={labels.length - 1}
      aria-valuetext={labels[row]}
      tabIndex={0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'increment' ? down() : up())}
      {...keyProps({ ArrowUp: up, ArrowDown: down })}
      style={styles.wheel}
    >
      <ScrollView
        ref={setList}
        tabIndex={-1}
        pagingEnabled
        snapToInterval={rowHeight()}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={follow}
        onContentSizeChange={() => turn(list, row)}
      >
        {['', '', ...labels, '', ''].map((label, index) => (
          <Text
            key={index}
            onPress={label ? () => turn(list, index - 2) : undefined}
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
