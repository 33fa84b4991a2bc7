import { View } from 'react-native';
import type { TradingSignal } from '@/model/signals';
import { ANALYTIC, trackEvent, trackingNowDate } from '@/services/analytics';
import { getProductSignals } from '@/services/api/markets';
import { useLoad, useRetry } from '@/services/hooks';
import type { SymbolDetailParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Page } from '@/ui/page/Page';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import type { ChartTask } from '@/features/chart/shared/chartTask';
import { useProduct } from '@/features/markets/shared/useProduct';
import { AllSignalLoading } from '@/features/signals/shared/AllSignalLoading';
import { DatedRow } from '@/ui/lists/DatedRow';
import { ReferenceNote } from '@/features/signals/shared/ReferenceNote';
import { SymbolSignalCard } from './SymbolSignalCard';

interface SignalTabProps {
  params: SymbolDetailParams;
  toChart: (task: ChartTask) => void;
}

/** The product's signals, each ready to be taken to the chart. Indices have none. */
export const SignalTab = ({ params: { symbolId = '', productSymbol }, toChart }: SignalTabProps) => {
  const isIndex = useProduct(symbolId)?.type === 'INDEX';
  const list = useLoad(getProductSignals, isIndex || !productSymbol ? null : { symbol: productSymbol });
  const isWaiting = useRetry(list);
  const isLoading = list.state === 'loading' || isWaiting;
  const signals = list.data?.filter(({ symbol }) => symbol?.includes(symbolId)) ?? [];

  const execute = (signal: TradingSignal) => {
    trackEvent(ANALYTIC.signalClick, {
      symbol: symbolId,
      datetime: trackingNowDate(),
      page: tracks.symbolDetail.signal,
    });
    toChart({ kind: 'signal', signal });
  };
  const trade = <Button label={translate('TradeNow')} onPress={() => toChart({ kind: 'manual_order' })} />;
  return (
    <Page bar={!isLoading && trade}>
      {isIndex ? (
        <SignalEmptyState />
      ) : (
        <View>
          <ReferenceNote text={translate('trade-box-content-signal')} />
          {isLoading && <AllSignalLoading />}
          {list.refusal && <LoadFailed onRetry={list.reload} />}
          {signals.map((signal, index) => (
            <DatedRow key={index} period={signal.period} isLast={index === signals.length - 1}>
              <SymbolSignalCard item={signal} onExecute={() => execute(signal)} />
            </DatedRow>
          ))}
        </View>
      )}
    </Page>
  );
};

const SignalEmptyState = () => (
  <NoResultContent
    image="signalIndex"
    title="Signal Tidak Ditemukan"
    subTitle="Mohon maaf, untuk sekarang belum ada update signal terbaru untuk produk ini."
    rootStyle={{ flex: 1, justifyContent: 'center' }}
  />
);
