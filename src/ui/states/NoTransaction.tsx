import { checkEmailVerification, withFirstProduct } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { store } from '@/store';
import { productParams } from '@/store/productFinder';
import { userSelector } from '@/store/selectors';
import type { IllustrationName } from '../illustrations';
import { NoResultContent, type NoResultContentProps } from './NoResultContent';

interface EmptyState {
  image: IllustrationName;
  title?: string;
  subTitle: string;
  /** What "Trading Sekarang" does. */
  onTrade?: () => void;
}

const trade = (params?: object) =>
  withFirstProduct((first) =>
    navigate('symbolDetail', { ...productParams(first), directEmitter: true, ...params }),
  );

/** Points come with live accounts only, so a client without one is led to the application. */
const earnPoints = () => {
  const { live_accounts, personal_info } = userSelector(store.getState());
  if (live_accounts?.length) trade({ activeTabIndex: 0, isSignal: false });
  else void checkEmailVerification(personal_info?.email, 'CreateLiveAccountRevamp');
};

const noOrders = (type: string, image: IllustrationName): EmptyState => ({
  image,
  title: `Belum ada ${type} order`,
  subTitle: 'Untuk mulai trading, silahkan klik tombol di bawah lalu pilih produk yang tersedia di market',
  onTrade: () => trade(),
});

const noBankAccount = { image: 'bankAccount', title: 'Belum Ada Rekening Bank' } as const;

const emptyStates: Record<string, EmptyState> = {
  open: noOrders('open', 'noOpenOrders'),
  pending: noOrders('pending', 'noPendingOrders'),
  'Point History': {
    image: 'noPoints',
    subTitle: 'Anda belum mendapatkan Point Rewards, Mulai aktivitas trading untuk mendapatkan point',
    onTrade: earnPoints,
  },
  'Redeem History': {
    image: 'noRedemptions',
    subTitle:
      'Semakin banyak Anda trading dengan Akun Live, maka semakin besar point reward dan hadiah yang dapat Anda raih',
    onTrade: earnPoints,
  },
  'Bank Account': {
    ...noBankAccount,
    subTitle: 'Tambahkan rekening bank milik Anda agar dapat melakukan penarikan dana.',
  },
  'Bank Account Demo': {
    ...noBankAccount,
    subTitle: 'Untuk menambahkan akun bank, Anda harus memiliki Akun Live.',
  },
  'reward-product': {
    image: 'noRewards',
    title: 'Produk belum tersedia di kategori ini',
    subTitle: 'Silakan pilih kategori Rewards lainnya.',
  },
  notification: {
    image: 'noNotifications',
    title: 'Belum Ada Notifikasi',
    subTitle: 'Cek kembali nanti untuk melihat notifikasi seputar aktivitas akun Anda.',
  },
};

interface NoTransactionProps extends Pick<NoResultContentProps, 'alone' | 'pageButton' | 'rootStyle'> {
  /** A key of `emptyStates`, or else the kind of orders that the user has none of. */
  type: string;
}

/** The empty states of the user's own lists: orders, points, bank accounts and so on. */
export const NoTransaction = ({ type, ...rest }: NoTransactionProps) => {
  const { onTrade, ...texts } = emptyStates[type] ?? noOrders(type, 'noOrderHistory');
  const pageButton = onTrade && { label: 'Trading Sekarang', onPress: onTrade };
  return <NoResultContent title="" {...texts} pageButton={pageButton} {...rest} />;
};
