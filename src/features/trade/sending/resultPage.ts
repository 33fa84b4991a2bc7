import type { ResultParams, TradeRequest } from '@/model/trade';
import { closeBeneath, getCurrentRoute, navigate, pop } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { isNewOrder } from '../shared/orderKind';

const routeOf = (request: TradeRequest) => (isNewOrder(request) ? 'SuksesOpenOrder' : 'SuksesCloseOrder');

export const openResultPage = (request: TradeRequest) => navigate(routeOf(request), request.paramsData);

/** Whether the page in front is the one that waits for this request. */
export const isResultPageShown = (request: TradeRequest) => {
  const route = getCurrentRoute();
  const params = route?.params as ResultParams | undefined;
  return route?.name === routeOf(request) && params?.submissionId === request.paramsData?.submissionId;
};

/** Closes this request's result page, also under a page that a link has opened: it would wait for ever. */
export const closeResultPage = (request: TradeRequest) => {
  if (isResultPageShown(request)) pop();
  else closeBeneath([routeOf(request)]);
};

/** Like `capturePage`, but the result page that opens over the user's page doesn't count as leaving it. */
export const captureSender = () => {
  const isHere = capturePage();
  return () => isHere() || ['SuksesOpenOrder', 'SuksesCloseOrder'].includes(getCurrentRoute()?.name ?? '');
};
