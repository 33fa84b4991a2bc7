import { getAdrData, getTradingSignalLatest } from '@/services/api/markets';
import { getPositionRatio } from '@/services/api/user';
import { useOnFocus, useLoad, useRetry } from '@/services/hooks';
import type { SymbolDetailParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { accountIdSelector, activeAccountSelector } from '@/store/selectors';
import { useProduct } from '@/features/markets/shared/useProduct';
import { readSentiment } from './sentiment/readSentiment';
import { useGatewayPayload } from './useGatewayPayload';

/** What several tabs show, read once for all of them. */
export const useProductData = ({ symbolId = '', productSymbol = '', period_id }: SymbolDetailParams) => {
  const account = useAppSelector(accountIdSelector);
  const server = useAppSelector((state) => activeAccountSelector(state).server);
  const isIndex = useProduct(symbolId)?.type === 'INDEX';

  const range = useLoad(getAdrData, { symbol: symbolId, server });
  const sentiment = useLoad(readSentiment, productSymbol ? { symbol: productSymbol } : null);
  const signals = useLoad(
    getTradingSignalLatest,
    isIndex || !productSymbol ? null : { symbol: productSymbol, period_id },
  );
  const ratios = useLoad(getPositionRatio, useGatewayPayload({ account, symbol: productSymbol }));
  useRetry(signals);
  useRetry(ratios);
  useOnFocus((isReturn) => {
    if (isReturn) ratios.reload();
  });

  return { range, ratio: ratios.data?.[0], sentiment, signals };
};

export type ProductData = ReturnType<typeof useProductData>;
