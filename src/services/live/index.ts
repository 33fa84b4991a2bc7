export { useAccountSummaryStore } from './accountFigures';
export { reconnectUserInfo } from './accountPoller';
export {
  getOrder,
  type OrderFilter,
  readOrders,
  takeOrders,
  useIsGone,
  useOrder,
  useOrderStore,
  useOrderTickets,
} from './orders';
export { getQuote, readQuote, refreshQuote, useHasPrice, useQuote, useQuoteFeed } from './quotes';
export { removeEmitter } from './registry';
export { localTimeText, localToMeta, metaToLocal, useServerClock } from './serverTime';
export { isTaken, useHasEnded, useIsTaken } from './takenOrders';
