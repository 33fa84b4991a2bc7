import type { ProposedOrder } from '@/model/chartMessages';
import { store } from '@/store';
import { openAlert } from '@/store/overlays';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { showTradeToast } from '@/features/trade/shared/tradeNotices';
import { isSet } from '@/features/trade/shared/prices';
import { chartThemeSelector } from '../saved/preferences';

const chartTheme = () => chartThemeSelector(store.getState());

export const showChartToast = (title: string, text: string) => showTradeToast(title, text, chartTheme());

const lamp = () => <Icon name="lightbulb" fontSize={20} color={theme.inComplete} />;

export const showDragHint = () =>
  showTradeToast('Klik & geser untuk ubah order ke \nlevel yang diinginkan.', '', chartTheme(), 3000, lamp);

export const showSignalHint = ({ isPending, potential, entry, SL, TP }: ProposedOrder) => {
  const side = potential.toUpperCase();
  const position = isPending ? `Pending ${side} ${entry}` : side;
  const levels = [isSet(SL) && `SL ${SL}`, isSet(TP) && `TP ${TP}`].filter(Boolean).join(' dan ');
  showChartToast(
    '',
    `Order sudah terisi sesuai trading signal yang\ndipilih, di posisi ${position}${levels && `, dengan ${levels}`}`,
  );
};

export const alertOffline = () =>
  openAlert({
    type: 'ORDER_ALERT',
    description:
      'Mohon cek halaman Open Order untuk memastikan apakah transaksi Anda telah berhasil tereksekusi.',
  });

export const alertOrdersUnchanged = () =>
  openAlert({
    type: 'ORDER_ALERT',
    title: 'Transaksi Anda mengalami Gangguan',
    description: 'Mohon cek halaman Order untuk memastikan status Open Order Anda.',
  });
