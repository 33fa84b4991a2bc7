import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { useProduct } from '@/features/markets/shared/useProduct';
import type { Id } from '@/model/api';
import { useInFront, useTimeout } from '@/services/hooks';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { LiveLabel } from '@/ui/LiveLabel';
import { useEntrance } from '@/ui/motion';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const REDIRECT_MS = 3000;

/**
 * The record of this page's own submission, once it is complete; it stays when the store is emptied.
 * Three seconds later `redirect` runs, unless the user has left the page.
 */
export const useResult = <Result extends { submissionId?: string }>(
  complete: Result | undefined,
  submissionId: string | undefined,
  redirect: (result: Result) => void,
) => {
  const [kept, keep] = useState<Result>();
  if (complete && complete !== kept && complete.submissionId === submissionId) keep(complete);
  const result = kept?.submissionId === submissionId ? kept : undefined;

  const isInFront = useInFront();
  useTimeout(() => result && redirect(result), result && isInFront ? REDIRECT_MS : null, result);
  return result;
};

interface SuccessProps {
  symbol?: string;
  tickets: (Id | undefined)[];
  title: string;
  /** Adds the hint where to find the order. */
  pointsToOrders: boolean;
  children?: ReactNode;
}

export const Success = ({ symbol = '', tickets, title, pointsToOrders, children }: SuccessProps) => {
  const styles = useStyles();
  const product = useProduct(symbol);
  const scale = useEntrance(500).interpolate({ inputRange: [0, 0.7, 1], outputRange: [0.3, 1.08, 1] });
  return (
    <View style={styles.page}>
      <SvgImage fullUri={product?.image} {...styles.logo} />
      <Label bold center size={16} color="white">
        {product?.label}
      </Label>
      <Animated.View style={[styles.halo, { transform: [{ scale }] }]}>
        <View style={styles.mark}>
          <Icon name="check" size={52} color={theme.white} />
        </View>
      </Animated.View>
      {children}
      {tickets.filter(Boolean).map((ticket) => (
        <Label key={ticket} medium color="tabTextColor">{`No. Ticket: #${ticket}`}</Label>
      ))}
      <LiveLabel role="heading" bold center size={18} color="white" style={styles.title}>
        {title}
      </LiveLabel>
      {pointsToOrders && (
        <Label center color="tabTextColor">
          Silakan cek detail order Anda di menu Order.
        </Label>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => {
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  const disc = (size: number) => ({
    ...centred,
    width: wp(size),
    height: wp(size),
    borderRadius: wp(size / 2),
  });
  return {
    page: { ...centred, flex: 1, gap: wp(8), paddingHorizontal: wp(20), backgroundColor: theme.stepBg },
    logo: { width: wp(48), height: wp(48) },
    halo: { ...disc(132), marginVertical: wp(20), backgroundColor: theme.green1 },
    mark: { ...disc(96), backgroundColor: theme.mainColor },
    title: { marginTop: wp(16) },
  };
});
