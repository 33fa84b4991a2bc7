import { useEffect } from 'react';
import { View } from 'react-native';
import type { PointTransaction } from '@/model/rewards';
import { dateText } from '@/pure/dates';
import { sameId } from '@/pure/ids';
import { trackMixpanelPage } from '@/services/analytics';
import { getRewardPointHistoryList } from '@/services/api/rewards';
import { translate } from '@/texts';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { pointsText } from '../points';
import type { RewardTabProps } from '../tabProps';
import { History } from './History';

export const PointHistory = (tab: RewardTabProps) => {
  useEffect(() => void trackMixpanelPage('Rewards Poin History', { 'Sort by': 'This Month' }), []);
  return (
    <History
      load={getRewardPointHistoryList}
      renderEntry={(entry) => <Movement {...entry} />}
      heading={translate('PointHistory')}
      emptyType="Point History"
      {...tab}
    />
  );
};

const Movement = ({ point, dr_cr, created_date, description }: PointTransaction) => {
  const styles = useStyles();
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Label bold size={14} color={sameId(dr_cr, 2) ? 'red1' : 'mainColor'}>
          {(sameId(dr_cr, 1) ? '+' : '-') + pointsText(point)}
        </Label>
        <Label size={10} color="textGrey">
          {dateText(created_date, 'DD MMM YYYY | H:mm')}
        </Label>
      </View>
      <Label>{description}</Label>
    </Card>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(2), marginBottom: wp(10), padding: wp(12) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
