import { BestPerformingSignal, getTradingSignal } from '@/services/api/markets';
import { useLoad } from '@/services/hooks';

/** The data of `HomeSignal` and `HomeBestPerformingSignal`. Either request can fail without the other. */
export const useHomeSignals = () => {
  const latest = useLoad(getTradingSignal);
  const best = useLoad(BestPerformingSignal);
  return {
    latest,
    best,
    reload: () => {
      latest.reload();
      best.reload();
    },
  };
};

export type HomeSignals = ReturnType<typeof useHomeSignals>;
