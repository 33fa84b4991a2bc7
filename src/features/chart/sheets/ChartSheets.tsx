import { use } from 'react';
import type { TradeOrder } from '@/model/market';
import type { AdrData } from '@/model/signals';
import { useBackPress } from '@/ui/page/useBackPress';
import { CoveredContext } from '@/ui/sheets/Layer';
import { useSelected } from '../state';
import { ChoicesChartProperties } from '../tools/ChoicesChartProperties';
import type { ChartTrading } from '../trading/chartTrading';
import { isPendingOrder } from '../trading/orders';
import { ChartOrderBottomSheet } from './ChartOrderBottomSheet';
import { CloseOrderBottomsheetContainer } from './CloseOrderBottomsheetContainer';
import { PendingOrderBottomSheet } from './PendingOrderBottomSheet';
import { RemoveSltpBottomSheet } from './RemoveSltpBottomSheet';

/** The order sheet that lies over the chart, if any. */
export const ChartSheets = ({ trading, adrData }: { trading: ChartTrading; adrData?: AdrData }) => {
  const { sheet, draft, isSheetDelayed } = useSelected(trading.state, (state) => state);
  // While a tour covers the sheet, the back button belongs to the tour.
  const isCovered = use(CoveredContext);
  useBackPress(!!sheet && !isCovered, trading.closeSheet);
  if (!sheet || isSheetDelayed) return null;

  switch (sheet.kind) {
    case 'new':
    case 'signal': {
      const proposal = sheet.kind === 'signal' ? sheet.proposal : undefined;
      return (
        draft && (
          <ChartOrderBottomSheet trading={trading} draft={draft} proposal={proposal} adrData={adrData} />
        )
      );
    }
    case 'edit':
      return (
        draft && (
          <PendingOrderBottomSheet trading={trading} draft={draft} order={sheet.order} adrData={adrData} />
        )
      );
    case 'choices':
      return <ChoicesOrderBottomsheet trading={trading} order={sheet.order} />;
    case 'close':
      return <CloseOrderBottomsheetContainer trading={trading} order={sheet.order} />;
    case 'removeLevel':
      return <RemoveSltpBottomSheet trading={trading} order={sheet.order} level={sheet.level} />;
  }
};

const ChoicesOrderBottomsheet = ({ trading, order }: { trading: ChartTrading; order: TradeOrder }) => {
  const isPending = isPendingOrder(order);
  return (
    <ChoicesChartProperties
      title="Kelola Order"
      items={[
        { value: 'edit', glyph: 'pencil', title: isPending ? 'Ubah Pending Order' : 'Ubah Order' },
        { value: 'close', glyph: 'circle-x', title: isPending ? 'Hapus Pending Order' : 'Tutup Order' },
      ]}
      onChoose={({ value }) => (value === 'edit' ? trading.chooseEdit(order) : trading.chooseClose(order))}
      onClose={trading.closeSheet}
    />
  );
};
