import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { TradeOrder } from '@/model/market';
import { makeid, sameId } from '@/pure/ids';
import { trackMixpanelPage } from '@/services/analytics';
import { useIsTaken } from '@/services/live';
import { navigate, push } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { setCloseOrderModal } from '@/store/general';
import { productFinder } from '@/store/productFinder';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { Icon } from '@/ui/Icon';
import { Pressable } from '@/ui/Pressable';
import { TIGHT_TEXT_SCALE } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';
import {
  Detail,
  Details,
  isAutomated,
  isNegative,
  Levels,
  OrderCard,
  ProductMark,
  sideColor,
  sideText,
  Summary,
} from './OrderCard';

export interface OrderItemProps {
  item: TradeOrder;
  isExpanded: boolean;
  onToggle: (ticket: number) => void;
  /** Called by the edit button, which otherwise opens the order on the product's chart. */
  onEdit?: (order: TradeOrder) => void;
}

interface LiveOrderCardProps extends OrderItemProps {
  isPending?: boolean;
  headline: string;
  color: ThemeColor;
  /** The details under the levels. */
  children: ReactNode;
}

/** The card of an open position or a pending order. It unfolds to its details and its two actions. */
export const LiveOrderCard = (props: LiveOrderCardProps) => {
  const { item, isPending = false, isExpanded, onToggle } = props;
  const { ticket, symbol } = item;
  const styles = useStyles();
  const badge = isPending ? 'default' : isNegative(item.profit) ? 'loss' : 'profit';
  return (
    <OrderCard profit={isPending ? undefined : item.profit}>
      <Pressable role="button" aria-expanded={isExpanded} onPress={() => onToggle(Number(ticket))}>
        <Summary
          headline={props.headline}
          color={props.color}
          time={item.open_time}
          entry={item.open_price}
          price={item.current_price}
          priceLabel={translate('Current_Price')}
        >
          {isAutomated(item) && <EaUploaderInfo small bgColorSmall={badge} />}
          <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} />
        </Summary>
      </Pressable>
      <ProductLink symbol={symbol} isPending={isPending} />
      {isExpanded && (
        <Details>
          <Detail label={translate('Ticket_Number')}>{`#${ticket}`}</Detail>
          <Detail label="Command & Qty" color={sideColor(item.cmd)}>
            {`${sideText(item.cmd).toUpperCase()} ${item.volume ?? '-'} Lot`}
          </Detail>
          <Levels order={item} />
          {props.children}
          <View style={styles.actions}>
            <ButtonRow>
              {/* An order whose side is unknown can't be edited: its levels depend on the side. */}
              {!!item.cmd && (
                <VariantButton
                  noGradient
                  label={translate('edit-order')}
                  prepend={renderPencil}
                  onPress={() => (props.onEdit ? props.onEdit(item) : editOnChart(item, isPending))}
                  maxFontSizeMultiplier={TIGHT_TEXT_SCALE}
                  rootStyle={styles.button}
                  style={styles.edit}
                />
              )}
              <EndButton order={item} isPending={isPending} />
            </ButtonRow>
          </View>
        </Details>
      )}
    </OrderCard>
  );
};

const ProductLink = ({ symbol, isPending }: { symbol: string; isPending: boolean }) => {
  const open = () => {
    const product = productFinder(symbol);
    (isPending ? navigate : push)('symbolDetail', {
      symbolId: symbol,
      productSymbol: product?.product_symbol,
      productId: product?.product,
      directEmitter: true,
      activeTabIndex: 0,
      isSignal: false,
      refreshId: makeid(12),
    });
  };
  return (
    <Pressable role="button" onPress={open} style={useStyles().product}>
      <ProductMark symbol={symbol} />
    </Pressable>
  );
};

const editOnChart = (order: TradeOrder, isPending: boolean) => {
  const { symbol, ticket, cmd, reason, volume, expired_time } = order;
  const product = productFinder(symbol);
  const productId = product?.product;
  navigate('symbolDetail', {
    symbolId: symbol,
    productSymbol: product?.product_symbol,
    productId,
    directEmitter: true,
    changeOrderItem: {
      type: isPending ? 'edit-pending-order' : 'edit-order',
      ticket,
      cmd,
      stopLoss: order.SL,
      takeProfit: order.TP,
      openPrice: order.open_price,
      reason,
      volume,
      productId,
      ...(isPending && { expired_time }),
    },
  });
};

/** Opens the modal that closes a position or deletes a pending order. Disabled while that is under way. */
const EndButton = ({ order, isPending }: { order: TradeOrder; isPending: boolean }) => {
  const styles = useStyles();
  const isTaken = useIsTaken(order.ticket);
  const isOpposite = useAppSelector(({ generalReducer }) =>
    sameId(generalReducer.closeOrderModal.opposite_ticket, order.ticket),
  );
  const isEnding = isTaken || isOpposite;
  const open = () => {
    trackMixpanelPage(isPending ? 'Order Delete' : 'Order Close');
    store.dispatch(
      setCloseOrderModal(
        isPending
          ? { activeTradePending: order, visible_pending: true }
          : { activeTrade: order, visible: true },
      ),
    );
  };
  return (
    <Button
      noGradient
      label={isPending ? 'Hapus Order' : 'Close Order'}
      prepend={isPending ? renderTrash : renderCross}
      disabled={isEnding}
      isSubmitting={isTaken}
      onPress={open}
      maxFontSizeMultiplier={TIGHT_TEXT_SCALE}
      rootStyle={styles.button}
      style={!isEnding && styles.end}
    />
  );
};

const renderPencil = () => <Icon name="pencil" size={14} color={theme.mainColor} />;
const renderCross = () => <Icon name="circle-x" size={14} color={theme.white} />;
const renderTrash = () => <Icon name="trash" size={14} color={theme.white} />;

const useStyles = createUseStyles(({ nz, wp }) => ({
  product: { position: 'absolute' },
  actions: { marginTop: wp(8), marginBottom: wp(4) },
  button: { height: nz(44) },
  edit: { backgroundColor: theme.white },
  end: { backgroundColor: theme.mainColor },
}));
