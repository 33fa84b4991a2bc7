import { isDone } from '@/pure/replies';
import { getAccessTokenMeta } from '@/services/api/auth';
import { store } from '@/store';
import { hideLoader, openAlert, showLoader } from '@/store/overlays';
import { activeAccountSelector, accountsSelector } from '@/store/selectors';
import { setCheckMetaTokenResult } from '@/store/session';
import { accountChanger } from './accountChanger';
import { sessionScope } from '../scopes';

/**
 * Authenticates with the trading gateway and stores the result in `metaTokenResult`. With `onReady`, reactivates
 * the account and then calls it, or shows an alert on failure.
 */
export const requestMetaAccessToken = async (onReady?: () => void) => {
  const isCurrent = sessionScope.capture();
  try {
    const reply = await getAccessTokenMeta();
    if (!isDone(reply)) throw reply;
    if (!isCurrent()) return;
    store.dispatch(setCheckMetaTokenResult(true));
    if (onReady && (await setUpAccount())) onReady();
  } catch {
    if (!isCurrent()) return;
    store.dispatch(setCheckMetaTokenResult(false));
    if (onReady) alertAccountInPreparation();
  }
};

const setUpAccount = async () => {
  const state = store.getState();
  const { id } = activeAccountSelector(state);
  showLoader();
  try {
    return await accountChanger(accountsSelector(state).find(({ account }) => account === id));
  } finally {
    hideLoader();
  }
};

export const alertAccountInPreparation = () =>
  openAlert({
    type: 'META_TOKEN_INVALID',
    title: 'Kami Sedang Mempersiapkan Akun QIVA Anda',
    description:
      'Halaman tujuan Anda belum dapat diakses, mohon menunggu beberapa saat dan silakan lakukan pengecekan secara berkala.',
  });
