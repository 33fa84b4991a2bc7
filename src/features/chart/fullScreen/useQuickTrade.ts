import type { Side } from '@/model/trade';
import { useSingleOrder } from '@/features/trade/shared/useSingleOrder';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { isPortrait } from './isPortrait';

/** Sends market orders without a stop loss or a take profit, one at a time. */
export const useQuickTrade = (symbol: string) => {
  const { sending, sendOnce } = useSingleOrder();
  const trade = (side: Side, lot: number) =>
    sendOnce({
      submitType: side,
      symbol,
      lot,
      sl: 0,
      tp: 0,
      signal_id: '',
      isDemo: activeAccountSelector(store.getState()).is_demo_account,
      isLandscape: !isPortrait(),
    });

  return { busySide: sending?.submitType, trade };
};
