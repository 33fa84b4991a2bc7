import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { closeTradeCalculate, isSet, priceText } from '@/features/trade/shared/prices';
import { localTimeText, useIsGone, useIsTaken, useOrder } from '@/services/live';
import { translate } from '@/texts';
import { TextButton } from '@/ui/buttons/TextButton';
import { RadioCircle } from '@/ui/fields/RadioCircle';
import { SvgImage } from '@/ui/images/SvgImage';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useProduct } from '@/features/markets/shared/useProduct';
import { LotInput } from '@/features/trade/shared/LotInput';
import { useClosingLot } from '@/features/trade/shared/lots';
import { ChartLabel } from '../ChartLabel';
import { BUY_COLOR, SELL_COLOR, usePalette } from '../palette';
import { useSelected } from '../state';
import type { ChartTrading } from '../trading/chartTrading';
import { isPendingOrder } from '../trading/orders';
import { closeRequest, deleteRequest } from '../trading/requests';
import { FieldCard } from './DraftFields';
import { commandText, EaNotice, Figure } from './OrderFacts';
import { PanelButton } from './OrderPanel';

interface CloseProps {
  trading: ChartTrading;
  order: TradeOrder;
}

/** `live` is the order as the server last listed it: missing before the first reply, and once it is gone. */
type LiveProps = CloseProps & { live?: TradeOrder };

/** Closes a position in whole or in part, or deletes a pending order. */
export const CloseOrderBottomsheetContainer = ({ trading, order }: CloseProps) => {
  const isPending = isPendingOrder(order);
  const filter = { symbol: order.symbol, type: isPending ? 'pending' : 'open' } as const;
  const live = useOrder(filter, order.ticket);
  const isGone = useIsGone(filter, order.ticket);
  // The chart closes this sheet once it has read that the order is gone.
  useEffect(() => {
    if (isGone) void trading.refreshOrders();
  }, [trading, isGone]);
  const Content = isPending ? ClosePendingOrder : CloseOpenOrder;
  return <Content trading={trading} order={order} live={live} />;
};

const CloseOpenOrder = ({ trading, order, live }: LiveProps) => {
  const styles = useStyles();
  const { isDark } = usePalette();
  const isBusy = useIsBusy(trading, order);
  const volume = Number((live ?? order).volume);
  const { lot, error, field } = useClosingLot(volume);
  const profit = live?.profit === undefined ? undefined : Number(String(live.profit).replaceAll(',', ''));
  const isLoss = profit !== undefined && profit < 0;

  const amount = closeTradeCalculate(Math.abs(profit ?? 0), error ? volume : lot, volume);
  const label = `TUTUP DENGAN ${isLoss ? 'KERUGIAN -' : 'KEUNTUNGAN '}${amount}`;
  const button = (
    <>
      <PanelButton
        testID="btn_close_order"
        label={profit === undefined ? 'loading...' : label}
        color={isLoss ? SELL_COLOR : BUY_COLOR}
        disabled={profit === undefined || !!error}
        isSubmitting={isBusy}
        onPress={() => live && trading.tradeEvent(closeRequest(live, lot))}
      />
      <ChartLabel center size={10} tone="muted">
        *Jumlah yang tertera mengacu pada harga saat ini dan dapat berbeda dengan harga realtime di pasar
      </ChartLabel>
    </>
  );
  return (
    <CloseSheet title="Close Order" trading={trading} button={button}>
      <EaNotice order={order} verb="tutup" />
      <Summary order={order} live={live}>
        <ChartLabel bold tabular size={18} tone={isLoss ? 'loss' : 'profit'}>
          {profit === undefined ? ' ' : `${isLoss ? '-' : ''}$${Math.abs(profit)}`}
        </ChartLabel>
      </Summary>
      <FieldCard>
        <View style={styles.facts}>
          <ChartLabel
            bold
            size={13}
            tone="title"
          >{`${commandText(order)} ${Number(order.volume) || '-'} Lot`}</ChartLabel>
          <ChartLabel tone="muted">{`#${order.ticket}`}</ChartLabel>
        </View>
        <View style={[styles.facts, styles.secondRow]}>
          <Levels {...order} />
          <Figure label={translate('Swap')}>{order.swap ? `$ ${order.swap}` : '-'}</Figure>
          <Figure label={translate('Commission')}>{order.commission ? `$ ${order.commission}` : '-'}</Figure>
        </View>
      </FieldCard>
      <View style={styles.mode}>
        <RadioCircle isChosen name="Close Order" />
        <ChartLabel medium tone="text" style={styles.fill}>
          Close Order
        </ChartLabel>
        <LotInput name="Lot yang ditutup" {...field} darkMode={isDark} rootStyle={styles.lot} />
      </View>
    </CloseSheet>
  );
};

const ClosePendingOrder = ({ trading, order, live }: LiveProps) => {
  const styles = useStyles();
  const isBusy = useIsBusy(trading, order);
  const button = (
    <PanelButton
      label="HAPUS ORDER"
      color={theme.rejected}
      isSubmitting={isBusy}
      onPress={() => trading.tradeEvent(deleteRequest(order))}
    />
  );
  return (
    <CloseSheet title="Hapus Order" trading={trading} button={button}>
      <EaNotice order={order} verb="hapus" />
      <Summary order={order} live={live}>
        <ChartLabel bold size={14} tone="title">
          {`#${order.ticket} ${commandText(order)} ${Number(order.volume) || '-'}`}
        </ChartLabel>
      </Summary>
      <FieldCard>
        <View style={styles.facts}>
          <Levels {...order} />
        </View>
      </FieldCard>
    </CloseSheet>
  );
};

/** Something is being traded here, or this order is being closed from elsewhere. */
const useIsBusy = (trading: ChartTrading, { ticket }: TradeOrder) => {
  const isTrading = useSelected(trading.state, (state) => state.isTrading);
  return useIsTaken(ticket) || isTrading;
};

interface CloseSheetProps {
  title: string;
  trading: ChartTrading;
  button: ReactNode;
  children: ReactNode;
}

const CloseSheet = ({ title, trading, button, children }: CloseSheetProps) => {
  const styles = useStyles();
  const { isDark, muted } = usePalette();
  const bar = (
    <View style={styles.bar}>
      {button}
      <TextButton testID="btn_cancel_modal" label="Batal" color={muted} onPress={trading.closeSheet} />
    </View>
  );
  return (
    <Sheet visible title={title} isDark={isDark} onClose={trading.closeSheet} bar={bar}>
      <View style={styles.content}>{children}</View>
    </Sheet>
  );
};

const Summary = ({ order, live, children }: Omit<LiveProps, 'trading'> & { children: ReactNode }) => {
  const styles = useStyles();
  const product = useProduct(order.symbol);
  return (
    <View style={styles.summary}>
      <View style={styles.product}>
        <SvgImage fullUri={product?.image} {...styles.logo} />
        <ChartLabel medium center size={11} tone="text">
          {product?.label}
        </ChartLabel>
      </View>
      <View style={styles.fill}>
        {children}
        <ChartLabel size={11} tone="muted">
          {localTimeText(order.open_time)}
        </ChartLabel>
        <ChartLabel
          tabular
          tone="text"
        >{`${live?.open_price || '-'} > ${live?.current_price || '-'}`}</ChartLabel>
      </View>
    </View>
  );
};

const Levels = ({ SL, TP, digits }: TradeOrder) => (
  <Figure label={`${translate('Stop_Loss')} / ${translate('Take_Profit')}`}>
    {[SL, TP].map((level) => (isSet(level) ? priceText(level, digits) : '-')).join(' / ')}
  </Figure>
);

const useStyles = createUseStyles(({ wp }) => ({
  content: { gap: wp(12) },
  summary: { flexDirection: 'row', alignItems: 'center', gap: wp(14) },
  product: { alignItems: 'center', gap: wp(2), minWidth: wp(72), maxWidth: wp(100) },
  logo: { width: wp(40), height: wp(40) },
  fill: { flex: 1 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: wp(8),
    paddingVertical: wp(10),
  },
  secondRow: { paddingTop: 0 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  lot: { width: wp(190) },
  bar: { alignItems: 'center', gap: wp(10) },
}));
