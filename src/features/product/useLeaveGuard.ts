import { useRef, useState } from 'react';
import type { ChartHandle } from '@/features/chart/shared/Chart';

/** Blocks navigation while the chart shows an unfinished change, until the user confirms. */
export const useLeaveGuard = (isChart: boolean) => {
  const chartRef = useRef<ChartHandle>(null);
  const [hasChange, toogleMustShowAlert] = useState(false);
  const mustShowAlert = hasChange && isChart;
  const [held, setHeld] = useState<{ leave?: () => void }>();
  return {
    chart: { ref: chartRef, toogleMustShowAlert },
    mustShowAlert,
    guard: (leave?: () => void) => (mustShowAlert ? setHeld({ leave }) : leave?.()),
    alert: {
      visible: !!held,
      onCancel: () => setHeld(undefined),
      onConfirm: () => {
        chartRef.current?.discardChange();
        setHeld(undefined);
        held?.leave?.();
      },
    },
  };
};
