import { useRef, useState } from 'react';
import type { ApiReply } from '@/model/api';
import type { PriceTick } from '@/model/market';
import type { Decimal } from '@/model/trade';
import { submitTrade } from '@/features/trade/shared/submitTrade';
import { lockPortrait } from '@/platform/display/orientation';
import { getGatewayForwarder } from '@/services/gateway';
import { settle } from '@/services/request/settle';
import { checkOnline } from '@/services/request/submit';
import { store } from '@/store';
import { closeTradeDisclamerModal, openNetworkAlert } from '@/store/overlays';
import { activeAccountSelector } from '@/store/selectors';
import { isPortrait } from './isPortrait';

export type Side = 'buy' | 'sell';

/** Reads a fresh quote. On failure it shows a notice and returns undefined. */
const readQuote = async (symbol: string) => {
  const outcome = await settle(() =>
    getGatewayForwarder<ApiReply<Record<number, PriceTick>>>({ mode: 'price', symbol }),
  );
  const quote = outcome.end === 'done' ? outcome.reply.data?.[0] : undefined;
  if (!quote && outcome.end !== 'signedOut') openNetworkAlert({ screen: 'TradeScreen' });
  return quote;
};

/** Market orders without levels, at a fresh quote. One at a time, from the tap on. */
export const useQuickTrade = (symbol: string) => {
  const [busySide, setBusySide] = useState<Side>();
  const isBusy = useRef(false);
  const setBusy = (side?: Side) => {
    isBusy.current = Boolean(side);
    setBusySide(side);
  };

  async function trade(side: Side, lot: Decimal) {
    if (isBusy.current) return;
    setBusy(side);
    const quote = (await checkOnline(() => trade(side, lot))) ? await readQuote(symbol) : undefined;
    if (!quote) return setBusy();

    const { ask, bid } = quote;
    const onResult = () => {
      setBusy();
      closeTradeDisclamerModal();
      void lockPortrait();
    };
    submitTrade(
      {
        ...{ submitType: side, symbol, lot, sl: 0, tp: 0, ask, bid, price: side === 'buy' ? ask : bid },
        isDemo: activeAccountSelector(store.getState()).is_demo_account,
        signal_id: '',
        paramsData: { symbolUri: symbol, type: 'open', mode: side },
        isLandscape: !isPortrait(),
      },
      { screen: 'TradeScreen', onResult },
    );
    // The disclaimer now covers the buttons, and has no callback for being dismissed.
    if (!store.getState().generalReducer.currentSettings.one_click_trading) setBusy();
  }

  return { busySide, trade };
};
