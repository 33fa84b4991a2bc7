import { isDone } from '@/pure/replies';
import { getAccessTokenMeta } from '@/services/api/auth';
import { capturePage } from '@/services/navigation/capturePage';
import { store } from '@/store';
import { openAlert } from '@/store/overlays';
import { setCheckMetaTokenResult } from '@/store/session';

/**
 * Authenticates with the trading gateway and stores the result in `metaTokenResult`, for which the active
 * account's data wait. Calls `onReady`, or shows an alert on failure, if the user is still on the same page.
 */
export const requestMetaAccessToken = async (onReady?: () => void) => {
  const isHere = capturePage();
  try {
    const reply = await getAccessTokenMeta();
    if (!reply) return;
    if (!isDone(reply)) throw reply;
    store.dispatch(setCheckMetaTokenResult(true));
    if (isHere()) onReady?.();
  } catch {
    store.dispatch(setCheckMetaTokenResult(false));
    if (onReady && isHere()) alertAccountInPreparation();
  }
};

export const alertAccountInPreparation = () =>
  openAlert({
    type: 'META_TOKEN_INVALID',
    title: 'Kami Sedang Mempersiapkan Akun QIVA Anda',
    description:
      'Halaman tujuan Anda belum dapat diakses, mohon menunggu beberapa saat dan silakan lakukan pengecekan secara berkala.',
  });
