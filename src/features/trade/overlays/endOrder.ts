import type { TradeRequest } from '@/model/trade';
import { store } from '@/store';
import { setCloseOrderModal } from '@/store/general';
import { isDemoSelector } from '@/store/selectors';
import { sendWithResultPage } from '../sending/sendWithResultPage';

const change = (fields: Parameters<typeof setCloseOrderModal>[0]) =>
  void store.dispatch(setCloseOrderModal(fields));

export const hideCloseModal = () => change({ visible: false, activeTrade: undefined, opposite_ticket: '' });
export const hideDeleteModal = () => change({ visible_pending: false, activeTradePending: undefined });
export const markOppositeTicket = (opposite_ticket: number | '') => change({ opposite_ticket });

/** Hides the open modal and sends its request. A second tap finds no modal. */
export const endOrder = (request: TradeRequest) => {
  const { visible, visible_pending } = store.getState().generalReducer.closeOrderModal;
  const isDeletion = request.submitType === 'cancel-pending';
  if (!(isDeletion ? visible_pending : visible)) return;
  if (isDeletion) hideDeleteModal();
  else hideCloseModal();

  sendWithResultPage({ ...request, isDemo: isDemoSelector(store.getState()) });
};
