import { checkEmail } from '@/services/api/auth';
import { navigate, type RouteName } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { checkOnline, submitRequest } from '@/services/request/submit';
import { store } from '@/store';
import { setCheckEmailVerification } from '@/store/general';
import { openAlert } from '@/store/overlays';
import { userSelector } from '@/store/selectors';

const CORPORATE =
  'Akun Anda terdaftar sebagai akun perseroan sehingga tidak dapat membuka Akun Live melalui aplikasi / client area.';

/** Opens `nextRoute`, or the e-mail verification when the address isn't verified yet. */
export const checkEmailVerification = async (email = '', nextRoute: RouteName) => {
  const isHere = capturePage();
  if (!(await checkOnline(() => checkEmailVerification(email, nextRoute)))) return;
  if (userSelector(store.getState()).corporate_info?.is_corporate)
    return openAlert({ type: 'CORPORATE_OPEN_LIVE', description: CORPORATE });

  await submitRequest(
    () => checkEmail({ email }),
    {
      loader: true,
      onDone: (reply) => {
        store.dispatch(setCheckEmailVerification(reply));
        navigate(reply.data?.is_email_verified ? nextRoute : 'Verification');
      },
    },
    isHere,
  );
};
