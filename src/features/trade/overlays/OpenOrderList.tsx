import { useState } from 'react';
import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { readAmount } from '@/pure/money';
import { closeTradeCalculate } from '../shared/prices';
import { useAppSelector } from '@/store';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Radio } from '@/ui/fields/Radio';
import { Label } from '@/ui/Label';
import { Sheet } from '@/ui/sheets/Sheet';
import { TIGHT_TEXT_SCALE } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { LotInput } from '../shared/LotInput';
import { useClosingLot } from '../shared/lots';
import { endOrder, hideCloseModal, markOppositeTicket } from './endOrder';
import { HedgeChoice } from './HedgeChoice';
import { isLoss, OrderSummary } from './OrderSummary';
import { useCloseWhenGone } from './useCloseWhenGone';

/** Closes a position: in full, in part, or by an opposite one. Each opening starts with fresh choices. */
export const OpenOrderList = () => {
  const order = useAppSelector(({ generalReducer: { closeOrderModal: modal } }) =>
    modal.visible ? modal.activeTrade : undefined,
  );
  return order && <CloseOrder key={order.ticket} order={order} />;
};

const CloseOrder = ({ order }: { order: TradeOrder }) => {
  const styles = useStyles();
  const { ticket, symbol, volume } = order;
  const [isCloseBy, setCloseBy] = useState(false);
  const { lot, error, field } = useClosingLot(volume);
  const [oppositeTicket, setOppositeTicket] = useState<number>();

  useCloseWhenGone(order, 'open', hideCloseModal);

  const hedges = order.hedge_pair ?? [];
  const hedge = hedges.find((one) => one.ticket === oppositeTicket);
  const canClose = !!order.open_price && !error;
  const amount = closeTradeCalculate(
    Math.abs(readAmount(order.profit)),
    canClose ? lot : 1,
    canClose ? Number(volume) : 1,
  );
  const fill = { backgroundColor: isLoss(order) ? theme.red1 : theme.blue1 };

  const choose = (opposite?: number) => {
    setOppositeTicket(opposite);
    markOppositeTicket(opposite ?? '');
  };
  const chooseMode = (closeBy: boolean) => {
    setCloseBy(closeBy);
    choose(closeBy ? hedges[0]?.ticket : undefined);
  };

  const button = isCloseBy ? (
    hedges.length > 0 && (
      <Button
        noGradient
        label="CLOSE BY ORDER"
        disabled={!hedge}
        style={hedge ? fill : styles.disabled}
        labelStyle={!hedge && styles.disabledLabel}
        onPress={() =>
          endOrder({ submitType: 'trade-close-by', ticket, symbol, order, opposite_ticket: oppositeTicket })
        }
      />
    )
  ) : (
    <Button
      noGradient
      label={`TUTUP DENGAN ${isLoss(order) ? 'KERUGIAN -' : 'KEUNTUNGAN '}${amount}`}
      disabled={!canClose}
      isSubmitting={!order.open_price}
      loadingFontColor="metagroup"
      style={canClose ? fill : styles.disabled}
      maxFontSizeMultiplier={TIGHT_TEXT_SCALE}
      labelStyle={[styles.longLabel, !canClose && styles.disabledLabel]}
      onPress={() =>
        endOrder({ submitType: 'trade-close', ticket, symbol, order, lot, price: order.current_price })
      }
    />
  );
  const bar = button && (
    <View style={styles.bar}>
      {button}
      <Label center size={9} color="textGrey">
        *Jumlah yang tertera mengacu pada harga saat ini dan dapat berbeda dengan harga realtime di pasar
      </Label>
      <VariantButton noGradient label="Batal" onPress={hideCloseModal} />
    </View>
  );

  return (
    <Sheet visible title="Close Order" onClose={hideCloseModal} bar={bar}>
      <OrderSummary order={order} />
      <View role="radiogroup" style={styles.modes}>
        <Radio label="Close Order" checked={!isCloseBy} onPress={() => chooseMode(false)} />
        {hedges.length > 0 && (
          <Radio label="Close By" checked={!isCloseBy} onPress={() => chooseMode(true)} />
        )}
      </View>
      {!isCloseBy && <LotInput name="Lot" {...field} />}
      {isCloseBy && hedges.length > 0 && <HedgeChoice hedges={hedges} chosen={hedge} onChoose={choose} />}
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  modes: { flexDirection: 'row', gap: wp(28), marginVertical: wp(12) },
  bar: { gap: wp(8), marginTop: -wp(8) },
  longLabel: { fontSize: wp(12) },
  disabled: { backgroundColor: theme.noRedeem },
  disabledLabel: { color: theme.metagroup },
}));
