import { View } from 'react-native';
import type { RewardPoints } from '@/model/rewards';
import { dateText } from '@/pure/dates';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/Card';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { openLiveAccount, pointsText, useLacksLiveAccount } from '../points';

interface RewardPointSectionProps {
  points?: RewardPoints;
  /** Undefined while the points are loading. */
  onRetry?: () => void;
}

export const RewardPointSection = ({ points, onRetry }: RewardPointSectionProps) => {
  const styles = useStyles();
  const lacksLiveAccount = useLacksLiveAccount();
  return (
    <Card {...useLayoutElement(PAGE_ELEMENT.rewardPoints)} style={styles.card}>
      <View style={styles.row}>
        <Illustration name="noPoints" height={56} />
        <View style={styles.texts}>
          <Label medium color="textGrey">
            {translate('qiva-point')}
          </Label>
          {points &&
            (lacksLiveAccount ? (
              <Label bold size={14} color="dark1">
                Anda belum memiliki poin
              </Label>
            ) : (
              <Balance {...points} />
            ))}
          {!points && onRetry && <NotLoaded onRetry={onRetry} />}
          {!points && !onRetry && (
            <LoadingPlaceholderContainer>
              <LoadingPlaceholder loopingCounts={3} style={styles.bar} styleLoop={[styles.figureBar]} />
            </LoadingPlaceholderContainer>
          )}
        </View>
      </View>
      {points && lacksLiveAccount && <Button label="Buka Akun Live Sekarang" onPress={openLiveAccount} />}
    </Card>
  );
};

const Balance = ({ total_point, total_point_expiring, expiring_period }: RewardPoints) => (
  <>
    <Label testID="points" bold size={24} line={32} color="dark1">
      {pointsText(total_point)}
    </Label>
    {total_point_expiring > 0 && (
      <Label size={11} color="textGrey">
        <Label medium size={11} color="red1">
          {total_point_expiring} poin akan kedaluwarsa
        </Label>
        {` pada\n${dateText(expiring_period)}`}
      </Label>
    )}
  </>
);

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(12), padding: wp(14) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(12) },
  texts: { flex: 1 },
  bar: { height: wp(10) },
  figureBar: { width: wp(90), height: wp(22) },
}));
