import { store } from '@/store';
import { setFreeSwapModal, setNoLiveAccountModal } from '@/store/general';
import {
  openErrorAlert,
  openMaintenanceBottomSheetAlert,
  openNetworkAlert,
  openSuccessAlert,
  showLoader,
  showToast,
} from '@/store/overlays';

const LONG = 60_000;

export const examples = {
  'no connection': () => openNetworkAlert({ type: 'no-connection', retryCallback: () => {} }),
  'interrupted order': () => openNetworkAlert({ screen: 'TradeScreen' }),
  'interrupted withdrawal': () => openNetworkAlert({ screen: 'WithDraw' }),
  maintenance: openMaintenanceBottomSheetAlert,
  toast: () => showToast('Produk ditambahkan ke favorit', undefined, LONG),
  'info toast': () => showToast('Harga sedang diperbarui', 'info', LONG),
  'error toast': () =>
    showToast('Mohon periksa kembali koneksi Anda atau coba lagi setelah beberapa saat.', 'error', LONG),
  loader: () => void showLoader(),
  success: () => openSuccessAlert('Tambah Akun Bank Sukses'),
  error: () => openErrorAlert('Data tidak dapat dimuat.', { title: 'Terjadi kesalahan' }),
  'no live account': () => void store.dispatch(setNoLiveAccountModal({ visible: true })),
  'free swap': () =>
    void store.dispatch(setFreeSwapModal({ visible: true, message: 'Free Swap aktif pada akun 700201.' })),
  'notice over an alert, toast over both': () => {
    openSuccessAlert('OTP Terkirim.');
    openNetworkAlert();
    showToast('Produk ditambahkan ke favorit', undefined, LONG);
  },
};
