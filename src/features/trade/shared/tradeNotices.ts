import type { ReactNode } from 'react';
import type { ApiReply } from '@/model/api';
import type { TradeRequest } from '@/model/trade';
import { CONNECTION_TEXT } from '@/pure/replies';
import type { Outcome } from '@/services/request/settle';
import {
  closeAlert,
  dispatchTradeToastController,
  openAlert,
  openNetworkAlert,
  removeTradeToastController,
  showToast,
} from '@/store/overlays';
import { productFinder } from '@/store/productFinder';
import { isResultPageShown } from './resultPage';
import { endsOrder } from './tradeForm';

/** What the user is told of an order, wherever they are by then. */

export const whereToCheck = (request: TradeRequest) =>
  endsOrder(request) ? 'CloseOrderModal' : request.isOverhaul ? 'ChartScreen' : 'TradeScreen';

const isSeen = (request: TradeRequest) => (request.isSeen ?? (() => isResultPageShown(request)))();

/** Names the order when its page has been left: another one may be waiting in front. */
export const tellResult = (request: TradeRequest, text: string, type?: 'error') =>
  showToast(isSeen(request) ? text : `${text} (${orderName(request)})`, type);

const orderName = ({ symbol, order, lot = order?.volume }: TradeRequest) => {
  const product = productFinder(symbol)?.label ?? symbol;
  return lot ? `${Number(lot)} Lot ${product}` : product;
};

const REASONS = {
  switched: 'Akun aktif telah berganti. Transaksi tidak dikirim. Periksa akun Anda, lalu ulangi order.',
  taken: 'Order ini sedang diproses. Permintaan Anda tidak dikirim lagi.',
  changed: 'Order ini telah ditutup atau berubah. Permintaan Anda tidak dikirim lagi.',
  noPrice: 'Harga terbaru belum tersedia. Order tidak dikirim.',
};

export const tellNotSent = (request: TradeRequest, reason: keyof typeof REASONS) =>
  tellResult(request, REASONS[reason], 'error');

/** `retry` is for an order that was to be closed or deleted. It ends with the alert. */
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

/** The gateway has lost the trading server. */
export const handleErrorConnector = (retry?: () => void) =>
  openAlert({
    type: 'ORDER_ALERT',
    description: retry
      ? CONNECTION_TEXT
      : 'Mohon cek halaman Open Order untuk memastikan apakah transaksi Anda telah berhasil tereksekusi.',
    onSubmit:
      retry &&
      (() => {
        closeAlert();
        retry();
      }),
  });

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
