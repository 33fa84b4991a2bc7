import { BestPerformingSignal, getTradingSignal } from '@/services/api/markets';
import { useLoad } from '@/services/hooks';

/** What `HomeSignal` and `HomeBestPerformingSignal` show. Each read stands when the other fails. */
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
