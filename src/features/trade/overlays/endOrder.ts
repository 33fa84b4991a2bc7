import type { TradeRequest } from '@/model/trade';
import { checkOnline } from '@/services/request/submit';
import { store } from '@/store';
import { setCloseOrderModal } from '@/store/general';
import { activeAccountParser } from '@/store/selectors';
import { isTradeDone, type TradeResult } from '../shared/handleTrading';
import { closedOrder, submitTrade } from '../shared/submitTrade';

const TYPE_ORDER = {
  'trade-close': 'open',
  'trade-close-by': 'open-by',
  'cancel-pending': 'pending',
} as const;

type Ending = TradeRequest & { submitType: keyof typeof TYPE_ORDER };

const modal = () => store.getState().generalReducer.closeOrderModal;
const change = (fields: Partial<ReturnType<typeof modal>>) => void store.dispatch(setCloseOrderModal(fields));

export const hideCloseModal = () => change({ visible: false, activeTrade: undefined, opposite_ticket: '' });
export const hideDeleteModal = () => change({ visible_pending: false, activeTradePending: undefined });
export const markOppositeTicket = (opposite_ticket: number | '') => change({ opposite_ticket });

/** Hides the open modal and sends its request. A second tap finds no modal. */
export const endOrder = (request: Ending) => {
  const { visible, visible_pending } = modal();
  const isDeletion = request.submitType === 'cancel-pending';
  if (!(isDeletion ? visible_pending : visible)) return;
  change(isDeletion ? { visible_pending: false } : { visible: false, opposite_ticket: '' });
  void send(request);
};

/** A retry sends the original request, whatever the modal holds by then. */
const send = async (request: Ending) => {
  const { submitType, symbol, ticket, opposite_ticket } = request;
  const retry = () => send(request);
  if (!(await checkOnline(retry))) return;

  const state = store.getState();
  const { isDemo } = activeAccountParser(state);
  const type = submitType === 'cancel-pending' ? 'cancel' : 'close';
  // A dismissed disclaimer gives no result, and the opposite order's button would stay disabled.
  if (opposite_ticket && state.generalReducer.currentSettings.one_click_trading) change({ opposite_ticket });
  submitTrade(
    { ...request, isDemo, paramsData: { symbolUri: symbol, isDemo, ticket, type, opposite_ticket } },
    { screen: 'CloseOrderModal', retry, onResult: (result) => conclude(request, result) },
  );
};

const conclude = ({ submitType, ticket = '', opposite_ticket }: Ending, result: TradeResult) => {
  if (opposite_ticket && !modal().visible) markOppositeTicket('');
  if (!isTradeDone(result)) return;
  const close_ticket = (submitType === 'trade-close' && closedOrder(result)?.ticket) || ticket;
  change({ close_ticket, type_order: TYPE_ORDER[submitType] });
  if (modal().activeTrade?.ticket === ticket) hideCloseModal();
  if (modal().activeTradePending?.ticket === ticket) hideDeleteModal();
};
