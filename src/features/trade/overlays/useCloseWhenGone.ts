import { useEffect } from 'react';
import type { TradeOrder } from '@/model/market';
import { useIsGone } from '@/services/live';

/** A position may reach its stop loss, and a pending order its entry, while its modal is open. */
export const useCloseWhenGone = (
  { symbol, ticket }: TradeOrder,
  type: 'open' | 'pending',
  close: () => void,
) => {
  const isGone = useIsGone({ symbol, type }, ticket);
  useEffect(() => {
    if (isGone) close();
  }, [isGone, close]);
};
