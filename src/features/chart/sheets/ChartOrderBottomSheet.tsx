import { useState } from 'react';
import type { ProposedOrder } from '@/model/chartMessages';
import type { AdrData } from '@/model/signals';
import type { Side } from '@/model/trade';
import { getQuote, useHasPrice } from '@/services/live';
import { isComplete } from '@/features/trade/shared/draft';
import { sideColor } from '../palette';
import { useSelected } from '../state';
import { switchPending } from '../trading/draft';
import { newOrderRequest } from '../trading/requests';
import {
  AccordionRow,
  AdrStatus,
  type DraftProps,
  FieldCard,
  LevelFields,
  LotField,
  PendingFields,
  SwitchRow,
} from './DraftFields';
import { OrderPanel, PanelButton } from './OrderPanel';

interface NewOrderProps extends DraftProps {
  /** The signal's order, when the sheet was filled in from one. */
  proposal?: ProposedOrder;
  adrData?: AdrData;
}

/** A new order: from SELL or BUY, at a level picked on the chart, or from a signal. */
export const ChartOrderBottomSheet = ({ proposal, adrData, ...fields }: NewOrderProps) => {
  const { trading, draft } = fields;
  const isTrading = useSelected(trading.state, (state) => state.isTrading);
  const hasPrice = useHasPrice(trading.symbol);
  const [isExpanded, setExpanded] = useState(false);
  const [showsSettings, setShowsSettings] = useState(!!proposal);

  const button = (side: Side) => (
    <PanelButton
      key={side}
      label={`${confirmText(draft, proposal)}${side.toUpperCase()}`}
      color={sideColor(side)}
      // Two of these long labels fill the width, so they don't grow with the phone's text size.
      {...(!draft.side && { maxFontSizeMultiplier: 1 })}
      disabled={!hasPrice || !isComplete(draft)}
      isSubmitting={isTrading}
      onPress={() => {
        const quote = getQuote(trading.symbol);
        if (quote) void trading.tradeEvent(newOrderRequest(draft, side, quote, !!proposal));
      }}
    />
  );
  const cancel = proposal && <PanelButton key="cancel" label="BATAL" onPress={trading.closeSheet} />;
  const toggleSettings = (isOpen: boolean) => {
    setShowsSettings(isOpen);
    setExpanded(isOpen);
  };

  return (
    <OrderPanel
      kind={proposal ? 'signal' : draft.side ? 'new' : 'picked'}
      name="Order Baru"
      isExpanded={isExpanded}
      onExpandedChange={setExpanded}
      onBackdropPress={proposal ? undefined : trading.closeSheet}
      buttons={draft.side ? [cancel, button(draft.side)] : [button('sell'), button('buy')]}
    >
      <FieldCard>
        <LotField {...fields} />
        {!draft.side && <PendingFields {...fields} onDateShown={() => setExpanded(true)} />}
      </FieldCard>
      {draft.side && !proposal && (
        <FieldCard>
          <AccordionRow label="Pengaturan Lainnya" isOn={showsSettings} onChange={toggleSettings} />
        </FieldCard>
      )}
      {showsSettings && (
        <>
          <FieldCard>
            <SwitchRow
              label="Pending Order"
              isOn={draft.isPending}
              onChange={(isOn) =>
                trading.changeDraft(switchPending(draft, isOn, trading.lastQuote(), proposal))
              }
            />
            {draft.isPending && <PendingFields {...fields} />}
          </FieldCard>
          <FieldCard>
            <AdrStatus {...fields} adrData={adrData} page="Product Detail Overview Chart Open Order ADR" />
            <LevelFields {...fields} level="tp" />
            <LevelFields {...fields} level="sl" />
          </FieldCard>
        </>
      )}
    </OrderPanel>
  );
};

/** The button's text before the side. */
const confirmText = ({ side, isPending }: DraftProps['draft'], proposal?: ProposedOrder) => {
  if (!side) return 'KONFIRMASI PENDING \n';
  if (!proposal) return isPending ? 'KONFIRMASI PENDING ' : 'KONFIRMASI ';
  if (!isPending) return 'EKSEKUSI ';
  return proposal.isPending ? 'EKSEKUSI PENDING ' : 'KONFIRMASI\nPENDING ';
};
