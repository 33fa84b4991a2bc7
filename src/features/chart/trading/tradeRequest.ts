import type { TradingSignal } from '@/model/signals';
import type { TradeRequest } from '@/model/trade';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { chartThemeSelector, isOneClickSelector, timeFrameSelector } from '../saved/preferences';
import { timeFrameOf } from '../tools/menus';
import type { ChartTradeRequest } from './requests';

/** Turns a chart's order into a request for `handleTrading`, and adds what is reported about the chart. */
export const toTradeRequest = (
  { type, modeParamsData, typeMessage: _typeMessage, ...fields }: ChartTradeRequest,
  symbol: string,
  signal?: TradingSignal,
): TradeRequest => {
  const app = store.getState();
  const timeframe = timeFrameSelector(app);
  return {
    ...fields,
    symbol,
    sl_type: 'price',
    isDemo: activeAccountSelector(app).is_demo_account,
    paramsData: { symbolUri: symbol, type, mode: modeParamsData },
    isOverhaul: true,
    timeframe,
    timeFrameUsed: timeFrameOf(timeframe).reported,
    theme: chartThemeSelector(app),
    oneClickTrade: isOneClickSelector(app),
    ...(signal && {
      signal_id: signal.article_id,
      initialParams: { stopLoss: signal.stop_loss, takeProfit: signal.target_profit },
    }),
  };
};
