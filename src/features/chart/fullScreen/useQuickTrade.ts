import { useEffect, useRef, useState } from 'react';
import type { ApiReply } from '@/model/api';
import type { PriceTick } from '@/model/market';
import type { Decimal } from '@/model/trade';
import { submitTrade } from '@/features/trade/shared/submitTrade';
import { getGatewayForwarder } from '@/services/gateway';
import { usePage, whileInFront } from '@/services/hooks/front';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { isPortrait } from './isPortrait';

export type Side = 'buy' | 'sell';

const readQuote = async (symbol: string) => {
  const payload = { mode: 'price', symbol };
  const reply = await getGatewayForwarder<ApiReply<Record<number, PriceTick>>>(payload, [400]).catch(
    () => undefined,
  );
  const quote = reply?.data?.[0];
  return quote && { ask: quote.ask, bid: quote.bid };
};

/** Market orders without levels, at a fresh quote. One at a time, from the tap on. */
export const useQuickTrade = (symbol: string) => {
  const page = usePage();
  const [busySide, setBusySide] = useState<Side>();
  const isBusy = useRef(false);
  const leave = useRef<() => void>(undefined);
  useEffect(() => whileInFront(page, () => () => leave.current?.()), [page]);
  const trade = (side: Side, lot: Decimal) => {
    if (isBusy.current) return;
    // Whoever leaves the chart while it waits for a price no longer expects an order.
    const readPrice = () =>
      new Promise<Pick<PriceTick, 'ask' | 'bid'> | undefined>((resolve) => {
        leave.current = () => resolve(undefined);
        void readQuote(symbol).then(resolve);
      });
    submitTrade(
      {
        ...{ submitType: side, symbol, lot, sl: 0, tp: 0, signal_id: '', readPrice },
        isDemo: activeAccountSelector(store.getState()).is_demo_account,
        paramsData: { symbolUri: symbol, type: 'open', mode: side },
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
