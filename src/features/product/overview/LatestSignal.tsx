import { ANALYTIC, trackEvent, trackingNowDate } from '@/services/analytics';
import type { SymbolDetailParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { Section } from '@/ui/page/Section';
import { NotLoaded } from '@/ui/states/NotLoaded';
import type { ChartTask } from '@/features/chart/shared/chartTask';
import { SymbolSignalCard } from '../SymbolSignalCard';
import { LatestSignalLoading } from '../skeletons';
import type { ProductData } from '../useProductData';

interface LatestSignalProps {
  params: SymbolDetailParams;
  signals: ProductData['signals'];
  toChart: (task: ChartTask) => void;
}

/** The latest signal for the product, if there is one. */
export const LatestSignal = ({ params, signals, toChart }: LatestSignalProps) => {
  const { symbolId, isSignal, isExpiredSignal, source } = params;
  const signal = signals.data?.[0];
  const title = isSignal && !isExpiredSignal && !source ? 'Signal Pilihan Anda' : 'Signal Terkini';
  if (!signal && signals.refusal)
    return (
      <Section title={title}>
        <NotLoaded onRetry={signals.reload} />
      </Section>
    );
  if (!signal) return ['idle', 'ready'].includes(signals.state) ? null : <LatestSignalLoading />;

  const execute = () => {
    const page = tracks.symbolDetail.overview;
    trackEvent(ANALYTIC.signalClick, { symbol: symbolId, datetime: trackingNowDate(), page });
    toChart({ kind: 'signal', signal });
  };
  return (
    <Section title={title}>
      <SymbolSignalCard overview item={signal} onExecute={execute} />
    </Section>
  );
};
