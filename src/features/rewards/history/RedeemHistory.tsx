import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { RedeemTransaction } from '@/model/rewards';
import { timeText } from '@/pure/dates';
import { truncate } from '@/pure/texts';
import { getRewardRedeemHistoryList } from '@/services/api/rewards';
import { copyWithToast } from '@/services/outside';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/Card';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pill } from '@/ui/Pill';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { priceText } from '../points';
import type { RewardTabProps } from '../tabProps';
import { History } from './History';

const REQUESTED = { label: 'Diajukan', color: 'inComplete', textColor: 'dark1' } as const;
const STATUSES: Record<string, Parameters<typeof Pill>[0] | undefined> = {
  Confirmed: { label: 'Terkonfirmasi', color: 'blue3' },
  Shipped: { label: 'Dikirim', color: 'inProgress', textColor: 'dark1' },
  Canceled: { label: 'Dibatalkan', color: 'red1' },
  Done: { label: 'Selesai', color: 'mainColor' },
};

export const RedeemHistory = (tab: RewardTabProps) => (
  <History
    load={getRewardRedeemHistoryList}
    renderEntry={(entry) => <Redemption {...entry} />}
    emptyType="Redeem History"
    {...tab}
  />
);

const Redemption = (entry: RedeemTransaction) => {
  const styles = useStyles();
  return (
    <Card testID="redemption" style={styles.card}>
      <View style={styles.row}>
        <View style={styles.picture}>
          <SvgImage fullUri={entry.product_images_data?.[0]?.file_url} style={styles.picture} />
        </View>
        <View style={styles.column}>
          <Label bold color="dark1">
            {truncate(entry.product_name ?? '', 20)}
          </Label>
          <Label bold color="blue1">
            {priceText(entry.point)}
          </Label>
          <Label size={10} color="textGrey">
            {timeText(entry.created_date)}
          </Label>
        </View>
      </View>
      <View style={[styles.row, styles.band]}>
        <Column title="Status">
          <Pill {...(STATUSES[entry.status_name] ?? REQUESTED)} />
        </Column>
        <Column title="Tipe" text={entry.shipping_method_name} />
      </View>
      {['Done', 'Shipped'].includes(entry.status_name) && <Delivery {...entry} />}
    </Card>
  );
};

const Delivery = ({
  shipping_method_name,
  shipping_ekspedisi,
  shipping_resi,
  client_email,
}: RedeemTransaction) => {
  const styles = useStyles();
  const isDigital = shipping_method_name === 'Digital';
  const isArranged = shipping_ekspedisi?.toLowerCase() === 'metode lainnya';
  return (
    <View style={[styles.row, styles.band]}>
      <Column title="Pengiriman" text={isDigital ? 'Email' : shipping_ekspedisi} />
      <Column
        title="No Resi / Email"
        text={isArranged ? 'Hubungi QIVA Support' : isDigital ? client_email : shipping_resi}
      >
        {!isArranged && !isDigital && !!shipping_resi && (
          <IconButton
            icon="copy"
            name="Salin No Resi"
            size={14}
            color={theme.mainColor}
            onPress={() => void copyWithToast(shipping_resi, 'No Resi berhasil disalin.')}
          />
        )}
      </Column>
    </View>
  );
};

const Column = ({ title, text, children }: { title: string; text?: string; children?: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <Label size={10} color="textGrey">
        {title}
      </Label>
      <View style={styles.value}>
        {!!text && (
          <Label medium tight size={11} style={styles.text}>
            {text}
          </Label>
        )}
        {children}
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(10), marginBottom: wp(12), padding: wp(12) },
  row: { flexDirection: 'row', gap: wp(12) },
  band: { paddingTop: wp(10), borderTopWidth: 1, borderTopColor: theme.metagroupBorder },
  picture: { width: wp(60), height: wp(60), borderRadius: wp(6), overflow: 'hidden' },
  column: { flex: 1, gap: wp(3) },
  value: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  text: { flexShrink: 1 },
}));
