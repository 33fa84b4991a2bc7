import type { ApiReply } from '@/model/api';
import { isOnline } from '@/platform/network';
import { checkEmail } from '@/services/api/auth';
import { navigate, type RouteName } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { tryLoad } from '@/services/session/tryLoad';
import { store } from '@/store';
import { setCheckEmailVerification } from '@/store/general';
import { openAlert, openNetworkAlert } from '@/store/overlays';
import { userSelector } from '@/store/selectors';

const CORPORATE =
  'Akun Anda terdaftar sebagai akun perseroan sehingga tidak dapat membuka Akun Live melalui aplikasi / client area.';

/**
 * Opens `nextRoute`, or first the e-mail verification. Without `nextRoute` it only stores the result, as after a
 * sign-in.
 */
export const checkEmailVerification = async (
  email = '',
  nextRoute: RouteName | false = false,
  source?: 'login',
): Promise<void> => {
  if (!(await isOnline())) {
    const retryCallback = () => void checkEmailVerification(email, nextRoute, source);
    return openNetworkAlert({ type: 'no-connection', retryCallback });
  }
  const isCorporate = userSelector(store.getState()).corporate_info?.is_corporate;
  if (isCorporate && source !== 'login')
    return openAlert({ type: 'CORPORATE_OPEN_LIVE', description: CORPORATE });

  const isHere = capturePage();
  const follow = (data: { is_email_verified?: boolean }, reply: ApiReply<typeof data>) => {
    store.dispatch(setCheckEmailVerification(reply));
    if (nextRoute && isHere()) navigate(data.is_email_verified ? nextRoute : 'Verification');
  };
  await tryLoad(() => checkEmail({ email }), follow);
};
