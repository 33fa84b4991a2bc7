import type { TradingSignal } from '@/model/signals';
import { makeid } from '@/pure/ids';
import { navigate, type SymbolDetailParams } from '@/services/navigation';
import { store } from '@/store';
import { productFinder } from '@/store/productFinder';
import { tradeableSymbolSelector } from '@/store/selectors';

/** Tabs of the product page. */
export const CHART_TAB = 0;
export const OVERVIEW_TAB = 1;

type Signal = Pick<TradingSignal, 'symbol' | 'product' | 'article_id' | 'period_id' | 'is_expired'>;

/** Opens the product page on a signal, unless the account may trade none of its symbols. */
export const openSignal = (signal: Signal, params: SymbolDetailParams = {}) => {
  const tradeable = tradeableSymbolSelector(store.getState());
  const symbolId = params.symbolId ?? signal.symbol?.find((symbol) => tradeable.includes(symbol));
  if (!symbolId) return;
  navigate('symbolDetail', {
    productId: signal.product,
    productSymbol: productFinder(symbolId)?.product_symbol,
    articleId: signal.article_id,
    period_id: signal.period_id,
    isSignal: true,
    isExpiredSignal: signal.is_expired,
    activeTabIndex: OVERVIEW_TAB,
    refreshId: makeid(12),
    ...params,
    symbolId,
  });
};
