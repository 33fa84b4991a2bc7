import type { OrderKind, TradeRequest } from '@/model/trade';

type Named = Pick<TradeRequest, 'submitType' | 'mode'>;

const KINDS: Record<TradeRequest['submitType'], OrderKind> = {
  buy: 'open',
  sell: 'open',
  modify: 'edit',
  'edit-order-pending': 'edit-pending',
  'trade-close': 'close',
  'trade-close-by': 'close-by',
  'cancel-pending': 'cancel',
};

/** What a request is for. Use this instead of combining its fields. */
export const orderKind = ({ submitType, mode }: Named) =>
  KINDS[submitType] === 'open' && mode === 'pending' ? 'pending' : KINDS[submitType];

export const isNewOrder = (request: Named) => ['open', 'pending'].includes(orderKind(request));

/** A close, a close-by or a deletion. */
export const endsOrder = (request: Named) => ['close', 'close-by', 'cancel'].includes(orderKind(request));
