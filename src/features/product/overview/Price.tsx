import { type ComponentProps, useRef } from 'react';
import { View } from 'react-native';
import { Flash } from '@/platform/views/Flash';
import { prefersReducedMotion } from '@/platform/motion';
import { useDidUpdateEffect } from '@/services/hooks';
import { Label } from '@/ui/Label';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export interface PriceProps extends Omit<ComponentProps<typeof Label>, 'children'> {
  /** Whose price it is: another product's is no movement. */
  symbol: string;
  /** As the server wrote it. */
  value?: string;
  /** Below 0 when the last movement was a fall. */
  direction?: number;
}

/** A price that lights up for a moment when it moves. */
export const Price = ({ symbol, value, direction = 0, ...label }: PriceProps) => (
  <View>
    <Label tabular {...label}>
      {value || '-'}
    </Label>
    {!!value && <Light key={symbol} value={value} isFall={direction < 0} />}
  </View>
);

const Light = ({ value, isFall }: { value: string; isFall: boolean }) => {
  const styles = useStyles();
  const flash = useRef<{ play: () => void }>(null);
  useDidUpdateEffect(() => {
    if (!prefersReducedMotion()) flash.current?.play();
  }, [value]);
  return <Flash ref={flash} style={[styles.light, isFall && styles.fall]} />;
};

const useStyles = createUseStyles(() => ({
  light: {
    position: 'absolute',
    top: 0,
    right: wp(-3),
    bottom: 0,
    left: wp(-3),
    borderRadius: wp(4),
    backgroundColor: theme.blue2,
  },
  fall: { backgroundColor: theme.red2 },
}));
