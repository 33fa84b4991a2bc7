import { store, useAppSelector } from '@/store';
import type { NetworkNotice } from '@/store/general';
import { closeNetworkAlert } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { VariantButton } from '@/ui/buttons/VariantButton';

/** Says that the connection failed, or where to check the outcome of an interrupted transaction. */
export const NetworkAlertBottomSheet = () => {
  const { visible, retryCallback, type, screen } = useAppSelector(
    ({ generalReducer }) => generalReducer.networkBottomSheet,
  );
  const isRetry = type === 'no-connection' && !!retryCallback;
  const acknowledge = () => {
    // Closing the notice clears the stored callback, so a second tap doesn't retry again.
    const retry = store.getState().generalReducer.networkBottomSheet.retryCallback;
    closeNetworkAlert();
    if (isRetry) retry?.();
  };
  const texts = textsOf(screen);
  return (
    <Sheet visible={visible} name={texts.title} onClose={closeNetworkAlert}>
      <Message picture={{ name: pictureOf(screen), height: 176, width: 240 }} {...texts}>
        {screen ? (
          <VariantButton noGradient label="Mengerti" onPress={acknowledge} />
        ) : (
          <Button label={isRetry ? 'Coba Lagi' : 'Kembali'} onPress={acknowledge} />
        )}
      </Message>
    </Sheet>
  );
};

const textsOf = (screen: NetworkNotice['screen']) => {
  const text = screen && whereToCheck[screen];
  return text
    ? { title: 'Transaksi Anda Mengalami Gangguan', text }
    : {
        title: 'Oops. Terjadi gangguan koneksi',
        text: 'Silahkan periksa kembali koneksi anda atau coba lagi',
      };
};

const pictureOf = (screen: NetworkNotice['screen']) => {
  if (!screen) return 'offline';
  return ['TradeScreen', 'ChartScreen', 'CloseOrderModal'].includes(screen) ? 'order' : 'stoppedTransfer';
};

const openOrders = 'Mohon cek halaman Order untuk memastikan status Open Order Anda.';
const whereToCheck: Record<NonNullable<NetworkNotice['screen']>, string> = {
  WithDraw: 'Mohon cek ulang ke halaman Riwayat untuk memastikan status transaksi Tarik Dana Anda.',
  OverBook: 'Mohon cek ulang ke halaman Riwayat untuk memastikan status transaksi Overbook Anda.',
  ManualDeposit: 'Mohon cek ulang ke halaman Riwayat untuk memastikan status Deposit Anda.',
  Redeem: 'Mohon cek ulang ke halaman Riwayat Tukar untuk memastikan status penukaran Anda.',
  TradeScreen: openOrders,
  ChartScreen: openOrders,
  CloseOrderModal: 'Mohon cek halaman Riwayat Order untuk memastikan status Order Anda.',
};
