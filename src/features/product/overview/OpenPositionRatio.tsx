import { StyleSheet, View } from 'react-native';
import type { PositionRatio } from '@/model/market';
import { openProductSlider } from '@/store/overlays';
import { translate } from '@/texts';
import { AccountProgress } from '@/ui/AccountProgress';
import { Label } from '@/ui/Label';
import { Section } from '@/ui/page/Section';

/** The split of all clients' positions between buy and sell. */
export const OpenPositionRatio = ({ direction, percentage }: PositionRatio) => {
  const isBuy = direction === 'buy';
  const buyers = isBuy ? Number(percentage) : 100 - Number(percentage);
  return (
    <Section title={translate('open-position-ratio')} onHelp={() => openProductSlider(HELP)}>
      <View style={styles.row}>
        <Label bold size={14} color={direction === 'sell' ? 'red1' : 'blue1'}>
          {`${isBuy ? 'BUY' : 'SELL'} ${percentage}%`}
        </Label>
        <AccountProgress value={buyers / 100} color1="red1" color2="blue1" rootStyle={styles.bar} />
      </View>
    </Section>
  );
};

const HELP = {
  title: 'Open Position Ratio?',
  desc: 'Perbandingan posisi terbuka buy dan sell yang ditransaksikan di QIVA. Anda dapat mengikuti atau melawan sentimen pasar.',
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  bar: { flex: 1 },
});
