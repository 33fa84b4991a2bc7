import { useEffect, useEffectEvent } from 'react';
import type { TradeOrder } from '@/model/market';
import { useIsGone } from '@/services/live';
import { tellGone } from '../shared/tradeNotices';

/** A position may reach its stop loss, and a pending order its entry, while its modal is open. */
export const useCloseWhenGone = (order: TradeOrder, type: 'open' | 'pending', close: () => void) => {
  const isGone = useIsGone({ symbol: order.symbol, type }, order.ticket);
  const leave = useEffectEvent(() => {
    close();
    tellGone(order, type);
  });
  useEffect(() => {
    if (isGone) leave();
  }, [isGone]);
};
