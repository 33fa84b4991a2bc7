import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { getQuote } from '@/services/live';
import { TextButton } from '@/ui/buttons/TextButton';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import type { Level } from '@/features/trade/shared/draft';
import { ChartLabel } from '../ChartLabel';
import { usePalette } from '../palette';
import { useSelected } from '../state';
import type { ChartTrading } from '../trading/chartTrading';
import { LEVEL_NAMES, orderDraft } from '../trading/draft';
import { editRequest } from '../trading/requests';
import { PanelButton } from './OrderPanel';

interface RemoveSltpProps {
  trading: ChartTrading;
  order: TradeOrder;
  level: Level;
}

/** Asks before an order loses its stop loss or its take profit. */
export const RemoveSltpBottomSheet = ({ trading, order, level }: RemoveSltpProps) => {
  const styles = useStyles();
  const { isDark, muted } = usePalette();
  const isTrading = useSelected(trading.state, (state) => state.isTrading);
  const name = LEVEL_NAMES[level];
  const handleCloseSltp = () =>
    trading.tradeEvent(
      editRequest({ ...orderDraft(order), [level]: undefined }, order, getQuote(trading.symbol)),
    );
  const bar = (
    <View style={styles.bar}>
      <PanelButton label="HAPUS" color={theme.rejected} isSubmitting={isTrading} onPress={handleCloseSltp} />
      <TextButton label="BATAL" color={muted} onPress={trading.closeSheet} />
    </View>
  );
  return (
    <Sheet visible title={`Hapus ${name}`} isDark={isDark} onClose={trading.closeSheet} bar={bar}>
      <ChartLabel center size={14} style={styles.question}>
        {`Apakah Anda yakin untuk \nhapus ${name}?`}
      </ChartLabel>
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  question: { marginTop: wp(12) },
  bar: { alignItems: 'center', gap: wp(16) },
}));
