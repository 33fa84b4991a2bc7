import type { ChartCommand, ProposedOrder } from '@/model/chartMessages';
import type { TradeOrder } from '@/model/market';

export type Post = (command: ChartCommand) => void;

/** The messages that draw orders on the chart page. Each carries the orders as they stand when it is sent. */
export const createOrderLines = (post: Post, orders: () => TradeOrder[]) => {
  const allData = () => ({ payload: orders() });
  return {
    list: () => post({ event: 'list_order', payload: orders() }),
    showLevels: () => post({ event: 'show_all_sltp', payload: orders() }),
    showLevelsAfresh: () => post({ event: 'initial_show_all_sltp', payload: orders() }),
    showSingledOut: () => post({ event: 'show_specific_sltp', data: { allData: allData() } }),
    normalize: () => post({ event: 'normalizeStyleOrder', data: { allData: allData(), blurActive: false } }),
    singleOut: (singelData: TradeOrder) =>
      post({ event: 'show_specific_sltp_detail', payload: { allData: orders(), singelData } }),
    update: (specificData: Partial<TradeOrder>) =>
      post({ event: 'update_sl_tp', data: { allData: allData(), specificData } }),
    propose: (singelData: ProposedOrder) =>
      post({ event: 'order_signal', payload: { allData: orders(), singelData } }),
  };
};
