import { View } from 'react-native';
import type { AccountEntry } from '@/model/account';
import { toDisplay } from '@/pure/money';
import { translate } from '@/texts';
import { Card } from '@/ui/Card';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { AccountTag } from '../AccountTag';
import { Figure, FigureRow } from '../Figure';

interface AccountSelectionItemProps {
  item: AccountEntry;
  selected: boolean;
  onPress: (entry: AccountEntry) => void;
}

export const AccountSelectionItem = ({ item, selected, onPress }: AccountSelectionItemProps) => {
  const styles = useStyles();
  const { account, demo_id, status_code, live_account_status, group_meta, portofolio_info } = item;
  const awaitsDeposit = status_code === 'deposit_now';
  return (
    <Pressable
      role={awaitsDeposit ? 'button' : 'radio'}
      aria-checked={awaitsDeposit ? undefined : selected}
      onPress={() => onPress(item)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Card>
        <View style={[styles.content, selected && styles.selected]}>
          <View style={styles.head}>
            <Label bold size={15} color="dark1">
              {account}
            </Label>
            <AccountTag
              label={demo_id ? 'Demo' : status_code === 'active' ? 'Live' : (live_account_status ?? '')}
              color={awaitsDeposit ? 'blue1' : demo_id ? 'greenDemo' : 'yellowLive'}
            />
            <Label size={10} color="textGrey" numberOfLines={1} style={styles.group}>
              {group_meta}
            </Label>
          </View>
          <FigureRow>
            <Figure caption={translate('yourBalance')}>{toDisplay(portofolio_info?.balance, '$ ')}</Figure>
            <Figure caption={translate('yourEquity')}>{toDisplay(portofolio_info?.equity, '$ ')}</Figure>
          </FigureRow>
        </View>
      </Card>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  content: {
    gap: wp(10),
    padding: wp(14),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.fullTransparent,
  },
  selected: { borderColor: theme.mainColor, backgroundColor: theme.green1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  group: { flex: 1, textAlign: 'right' },
  pressed: { opacity: 0.6 },
}));
