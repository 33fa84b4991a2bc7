import { View } from 'react-native';
import type { RebateSummary } from '@/model/accountList';
import { getRebateData } from '@/services/api/accounts';
import { useLoad, useToday } from '@/services/hooks';
import { updatedAtParser } from '@/texts/updatedAt';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const dollars = (amount: number | undefined) => `$ ${amount ?? '-'}`;

export const MyRebate = () => {
  const styles = useStyles();
  const { state, data, reload } = useLoad(getRebateData, { filter_period: '2021-04-01' });
  return (
    <Page>
      <View style={styles.column}>
        <Card style={styles.summary}>
          <View style={styles.icon}>
            <Icon name="wallet" size={22} color={theme.mainColor} />
          </View>
          <View>
            <Label color="textGrey">Estimasi Total Rebate</Label>
            <Label bold size={20} color="dark1">
              {dollars(data?.grand_total_rebate_amount)}
            </Label>
          </View>
        </Card>
        <Label size={11} style={styles.note}>
          Total Rebate akan dikreditkan ke Akun Live nasabah paling lambat 7 (tujuh) hari kerja setelah
          perhitungan akhir bulan.
        </Label>
        <Label role="heading" bold size={14}>
          Kategori
        </Label>
        {state === 'failed' && <NotLoaded onRetry={reload} />}
        {state === 'ready' && !data?.list?.length && <Label color="textGrey">Belum ada rebate.</Label>}
        {data?.list?.map((entry) => (
          <AccountRebate key={entry.account} entry={entry} period={data.period} />
        ))}
      </View>
    </Page>
  );
};

const AccountRebate = ({ entry, period }: { entry: RebateSummary['list'][number]; period: string }) => {
  const styles = useStyles();
  const today = useToday();
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Label medium size={13}>
          {entry.account}
        </Label>
        <Label>{`${entry.sub_total_lot == null ? '-' : Math.floor(entry.sub_total_lot)} Lot`}</Label>
      </View>
      <Label bold size={16} color="dark1">
        {dollars(entry.sub_total_amount)}
      </Label>
      <View style={styles.detail}>
        <View style={styles.line}>
          <Label bold color="mainColor">{`+ ${dollars(entry.detail?.pro_rebate_amount)}`}</Label>
          <Label size={10} color="textGrey">
            {updatedAtParser(period, today)}
          </Label>
        </View>
        <Label size={11}>
          Pendapatan Rebate dari Program{' '}
          <Label bold size={11}>
            Pro Account Rebate
          </Label>
        </Label>
      </View>
    </Card>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  column: { gap: wp(14), paddingTop: wp(16) },
  summary: { flexDirection: 'row', alignItems: 'center', gap: wp(14), padding: wp(16) },
  icon: { padding: wp(12), borderRadius: wp(24), backgroundColor: theme.green1 },
  note: {
    padding: wp(12),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.borderVaBg,
    backgroundColor: theme.bgRebate,
  },
  card: { gap: wp(6), padding: wp(16) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  detail: { gap: wp(4), padding: wp(12), borderRadius: wp(8), backgroundColor: theme.lightGrey },
}));
