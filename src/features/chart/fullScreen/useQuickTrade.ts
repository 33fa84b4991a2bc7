import { useRef, useState } from 'react';
import type { Decimal } from '@/model/trade';
import { submitTrade } from '@/features/trade/shared/submitTrade';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { isPortrait } from './isPortrait';

export type Side = 'buy' | 'sell';

/** Market orders without levels. One at a time, from the tap on. */
export const useQuickTrade = (symbol: string) => {
  const [busySide, setBusySide] = useState<Side>();
  const isBusy = useRef(false);
  const trade = (side: Side, lot: Decimal) => {
    if (isBusy.current) return;
    submitTrade(
      {
        submitType: side,
        symbol,
        lot,
        sl: 0,
        tp: 0,
        signal_id: '',
        isDemo: activeAccountSelector(store.getState()).is_demo_account,
        isLandscape: !isPortrait(),
      },
      (isOnItsWay) => {
        isBusy.current = isOnItsWay;
        setBusySide(isOnItsWay ? side : undefined);
      },
    );
  };

  return { busySide, trade };
};
