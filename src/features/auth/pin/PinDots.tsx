import { View } from 'react-native';
import { announce } from '@/platform/announce';
import { useDidUpdateEffect } from '@/services/hooks';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PIN_LENGTH } from './usePin';

/** One filled dot for each digit typed. */
export const PinDots = ({ count, isWrong }: { count: number; isWrong: boolean }) => {
  const styles = useStyles();
  const progress = `${count} dari ${PIN_LENGTH} angka`;
  useDidUpdateEffect(() => announce(progress, 'PIN'), [progress]);
  const filled = isWrong ? styles.wrong : styles.filled;
  return (
    <View
      accessible
      role="progressbar"
      aria-label="PIN"
      aria-valuemin={0}
      aria-valuemax={PIN_LENGTH}
      aria-valuenow={count}
      aria-valuetext={progress}
      style={styles.dots}
    >
      {Array.from({ length: PIN_LENGTH }, (_, index) => (
        <View key={index} style={[styles.dot, index < count && filled]} />
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  dots: { flexDirection: 'row', alignSelf: 'center', gap: wp(18), marginVertical: nz(28) },
  dot: { width: nz(14), height: nz(14), borderRadius: nz(7), backgroundColor: theme.dark2 },
  filled: { backgroundColor: theme.greenDemo },
  wrong: { backgroundColor: theme.red1 },
}));
