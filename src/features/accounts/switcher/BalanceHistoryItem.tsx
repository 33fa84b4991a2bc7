import { View } from 'react-native';
import type { AccountEntry, LiveStatus } from '@/model/account';
import { amountWithCommas } from '@/pure/money';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';
import { AccountTag } from '../AccountTag';

interface BalanceHistoryItemProps {
  item: AccountEntry;
  onSwitch: (entry: AccountEntry) => void;
  onDeposit: (entry: AccountEntry) => void;
}

const TAG_COLORS: Partial<Record<LiveStatus, ThemeColor>> = {
  active: 'yellowLive',
  deposit_now: 'blue1',
  suspended: 'red1',
  suspendnow: 'red1',
};

const tagOf = ({ demo_id, status_code, live_account_status }: AccountEntry) => ({
  label: !status_code ? 'Demo' : status_code === 'active' ? 'Live' : live_account_status || status_code,
  color: demo_id ? 'greenDemo' : status_code && TAG_COLORS[status_code],
});

/** An account other than the active one. A press switches to it, or opens the deposit that it awaits. */
export const BalanceHistoryItem = ({ item, onSwitch, onDeposit }: BalanceHistoryItemProps) => {
  const styles = useStyles();
  const { account, demo_id, status_code, portofolio_info } = item;
  const awaitsDeposit = !demo_id && status_code === 'deposit_now';
  const press = demo_id || status_code === 'active' ? onSwitch : awaitsDeposit ? onDeposit : undefined;
  return (
    <Pressable
      role="button"
      disabled={!press}
      onPress={() => press?.(item)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Label bold size={14} color="dark1">
        {account}
      </Label>
      <AccountTag {...tagOf(item)} />
      <View style={styles.balance}>
        <Label size={10} color="metagroup">
          {translate('balance')}
        </Label>
        <Label bold color={awaitsDeposit ? 'dark2' : 'mainColor'}>
          {amountWithCommas(portofolio_info?.balance)}
        </Label>
      </View>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingVertical: wp(12),
    borderTopWidth: 1,
    borderTopColor: theme.borderLine,
  },
  pressed: { opacity: 0.6 },
  balance: { flex: 1, alignItems: 'flex-end' },
}));
