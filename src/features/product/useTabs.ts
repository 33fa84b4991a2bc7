import { useState } from 'react';
import { useOnFocus } from '@/services/hooks';
import type { SymbolDetailParams } from '@/services/navigation';
import type { ChartTask } from '@/features/chart/shared/chartTask';
import { reportTab } from './reports';
import { type TabKey, TABS } from './tabs';

const indexOf = (wanted: TabKey) => TABS.findIndex(({ key }) => key === wanted);

/** The selected tab: chosen by the user, by the parameters, or by a link from another tab. */
export const useTabs = ({
  refreshId,
  activeTabIndex = 0,
  mixpanelPageSource,
  ...params
}: SymbolDetailParams) => {
  const [index, setIndex] = useState(refreshId ? activeTabIndex : 0);
  const order = params.changeOrderItem;
  const [chartTask, setChartTask] = useState<ChartTask | undefined>(order && { kind: 'edit_order', order });
  const [request, setRequest] = useState(refreshId);
  if (request !== refreshId) {
    setRequest(refreshId);
    setIndex(activeTabIndex);
    setChartTask(undefined);
  }
  const [pageSource, setPageSource] = useState(mixpanelPageSource);

  const report = (tab: number) => reportTab(tab, { ...params, mixpanelPageSource: pageSource }, chartTask);
  const isChangingOrder = Boolean(params.changeOrderItem) || chartTask?.kind === 'edit_order';
  useOnFocus(() => {
    if (!isChangingOrder) report(index);
  });

  return {
    index,
    chartTask,
    /** For the tab that the user has chosen. */
    onChoose: (chosen: number) => {
      report(chosen);
      setIndex(chosen);
      setPageSource(undefined);
      setChartTask(undefined);
    },
    show: (tab: TabKey) => setIndex(indexOf(tab)),
    toChart: (task: ChartTask) => {
      setChartTask(task);
      setIndex(indexOf('chart'));
    },
  };
};
