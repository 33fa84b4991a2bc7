import { useState } from 'react';
import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import type { AdrData } from '@/model/signals';
import { getQuote } from '@/services/live';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { differsFrom, isComplete } from '@/features/trade/shared/draft';
import { useSelected } from '../state';
import { orderDraft } from '../trading/draft';
import { hasLevels } from '../trading/orders';
import { editRequest } from '../trading/requests';
import { AdrStatus, type DraftProps, FieldCard, LevelFields, PendingFields } from './DraftFields';
import { commandText, EaNotice, Figure } from './OrderFacts';
import { OrderPanel, PanelButton } from './OrderPanel';

/** Changes an order's levels, and a pending order's entry and expiry. Its lines can be dragged meanwhile. */
export const PendingOrderBottomSheet = ({
  order,
  adrData,
  ...fields
}: DraftProps & { order: TradeOrder; adrData?: AdrData }) => {
  const { trading, draft } = fields;
  const styles = useStyles();
  const isTrading = useSelected(trading.state, (state) => state.isTrading);
  // Without levels there is no line to drag.
  const [isExpanded, setExpanded] = useState(!hasLevels(order));
  const handleEditOrder = () =>
    isExpanded
      ? void trading.tradeEvent(editRequest(draft, order, getQuote(trading.symbol)))
      : setExpanded(true);

  return (
    <OrderPanel
      kind="edit"
      name="Ubah Order"
      isExpanded={isExpanded}
      onExpandedChange={setExpanded}
      onBackdropPress={isExpanded ? () => setExpanded(false) : undefined}
      buttons={[
        <PanelButton key="cancel" label="BATAL" onPress={trading.closeSheet} />,
        <PanelButton
          key="save"
          label={isExpanded ? 'UBAH ORDER' : 'SIMPAN'}
          color={theme.greenDemo}
          disabled={!differsFrom(draft, orderDraft(order)) || (isExpanded && !isComplete(draft))}
          isSubmitting={isTrading && isExpanded}
          onPress={handleEditOrder}
        />,
      ]}
    >
      <View style={styles.summary}>
        <Figure label={`${commandText(order)} ${draft.lot} Lot`}>{draft.entry || '-'}</Figure>
        <Figure label="Take Profit" tone="profit">
          {draft.tp || '-'}
        </Figure>
        <Figure label="Stop Loss" tone="loss">
          {draft.sl || '-'}
        </Figure>
      </View>
      {isExpanded && (
        <>
          <EaNotice order={order} verb="ubah" />
          {draft.isPending && (
            <FieldCard>
              <PendingFields {...fields} />
            </FieldCard>
          )}
          <FieldCard>
            <AdrStatus {...fields} adrData={adrData} page="Product Detail Overview Chart Order Edit ADR" />
            <LevelFields {...fields} level="tp" />
            <LevelFields {...fields} level="sl" />
          </FieldCard>
        </>
      )}
    </OrderPanel>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  summary: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: wp(12),
    paddingBottom: wp(6),
  },
}));
