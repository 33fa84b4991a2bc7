import type { ReactNode } from 'react';
import type { ApiReply } from '@/model/api';
import type { TradeOrder } from '@/model/market';
import type { TradeRequest } from '@/model/trade';
import { isTaken } from '@/services/live';
import { navigate } from '@/services/navigation';
import type { Outcome } from '@/services/request/settle';
import { store } from '@/store';
import {
  closeAlert,
  dispatchTradeToastController,
  openAlert,
  openNetworkAlert,
  removeTradeToastController,
  showToast,
} from '@/store/overlays';
import { productFinder } from '@/store/productFinder';
import { endsOrder } from './orderKind';

/** What the user is told of an order, wherever they are by then. */

export const whereToCheck = (request: TradeRequest) =>
  endsOrder(request) ? 'CloseOrderModal' : request.isOverhaul ? 'ChartScreen' : 'TradeScreen';

/** Names the order if its page has been left, since the page in front may be waiting for another one. */
export const tellResult = (request: TradeRequest, text: string, type?: 'error') =>
  showToast(request.isSeen?.() ? text : `${text} (${orderName(request)})`, type);

const orderName = ({
  symbol,
  order,
  lot = order?.volume,
}: Pick<TradeRequest, 'symbol' | 'order' | 'lot'>) => {
  const product = productFinder(symbol)?.label ?? symbol;
  return lot ? `${Number(lot)} Lot ${product}` : product;
};

/** Tells the user that the order of an open sheet is gone, unless the user is closing or deleting it. */
export const tellGone = (order: TradeOrder, type: 'open' | 'pending') => {
  if (isTaken(order.ticket)) return;
  showToast(`${GONE[type]} (${orderName({ symbol: order.symbol, order })})`, 'info');
};

export const GONE = {
  open: 'Posisi Anda telah ditutup',
  pending: 'Pending Order Anda telah tereksekusi atau dihapus',
};

const REASONS = {
  switched: 'Akun aktif telah berganti. Transaksi tidak dikirim. Periksa akun Anda, lalu ulangi order.',
  taken: 'Order ini sedang diproses. Permintaan Anda tidak dikirim lagi.',
  changed: 'Order ini telah ditutup atau berubah. Permintaan Anda tidak dikirim lagi.',
  noPrice: 'Harga terbaru belum tersedia. Order tidak dikirim.',
  locked: 'Data login Anda belum bisa dibaca. Order tidak dikirim.',
};

export const tellNotSent = (request: TradeRequest, reason: keyof typeof REASONS) =>
  tellResult(request, REASONS[reason], 'error');

/** `retry` is given for a close or a deletion, and offered if the gateway has lost the trading server. */
export const tellFailure = (request: TradeRequest, outcome: Outcome<ApiReply>, retry?: () => void) => {
  if (outcome.end === 'signedOut') return;
  if (outcome.end === 'refused') return tellResult(request, refusalMessage(outcome.text, request), 'error');
  const reply = outcome.end === 'unknown' ? outcome.reply : undefined;
  if (reply?.is_connection_failed) return handleErrorConnector(retry);
  if (typeof reply?.errors === 'string') showToast(reply.errors, 'error');
  // It may have been executed all the same: the notice says where to look before sending it again.
  openNetworkAlert({ screen: whereToCheck(request) });
};

const refusalMessage = (text: string, { isDemo }: TradeRequest) => {
  if (text !== 'Not enough money') return text;
  return isDemo
    ? 'Demo balance tidak mencukupi, silakan ubah ukuran transaksi atau ubah demo balance'
    : 'Dana tidak mencukupi, silakan ubah ukuran transaksi atau top up dana Anda';
};

const CLOSE_FAILED = 'Close Order gagal';

/** For a gateway that has lost the trading server. Orders that fail together are retried together. */
export const handleErrorConnector = (retry?: () => void) => {
  const open = store.getState().generalReducer.alertBottomSheet;
  const retryOthers = open.visible && open.title === CLOSE_FAILED ? open.onSubmit : undefined;
  openAlert({
    type: 'ORDER_ALERT',
    ...(retry
      ? {
          title: CLOSE_FAILED,
          description: 'order anda gagal diproses silakan coba lagi',
          onSubmit: () => {
            closeAlert();
            retryOthers?.();
            retry();
          },
          onCancel: () => navigate('Order'),
        }
      : {
          description:
            'Mohon cek halaman Open Order untuk memastikan apakah transaksi Anda telah berhasil tereksekusi.',
        }),
  });
};

/** The toast over the chart. */
export const showTradeToast = (
  title: string,
  desc: string,
  theme: 0 | 1 = 0,
  duration = 3000,
  suffixComponent?: () => ReactNode,
) => {
  removeTradeToastController();
  setTimeout(() => dispatchTradeToastController({ title, desc, duration, theme, suffixComponent }), 100);
};
