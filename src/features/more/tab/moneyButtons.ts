import { TYPE_CHECK_MENU } from '@/config/constants';
import { getStatusToken } from '@/services/api/auth';
import { handleRedirect } from '@/services/guards';
import { navigate, popToTop, push } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { submitRequest } from '@/services/request/submit';
import { openAlert, openNetworkAlert, showToast } from '@/store/overlays';

const needsLiveAccount = (title: string, purpose: string) => () =>
  openAlert({
    type: 'HANDLE_DEPOSIT_DEMO',
    title: `Belum Dapat Melakukan ${title}`,
    description: `Untuk melakukan ${purpose} dana, Anda harus memiliki Akun Live. Segera buka Akun Live sekarang untuk menikmati kemudahan trading di QIVA.`,
  });

/** Opens the page, after the client has created a PIN if the server asks for one. */
const checkStatusPin = (route: 'WithDraw' | 'OverBook', origin: 'Withdrawal' | 'Overbook') => {
  const pinSetCallback = async () => {
    popToTop();
    navigate(route);
    showToast('Suskses membuat pin');
  };
  void submitRequest(
    getStatusToken,
    {
      loader: true,
      onError: () => openNetworkAlert({}),
      onDone: ({ data }) => {
        if (!data?.is_force_set_pin) navigate(route);
        else push('pinConfirmation', { mode: 'FORCE_UPDATE_PIN', origin, pinSetCallback });
      },
    },
    capturePage(),
  );
};

export const redirectDeposit = () =>
  handleRedirect(
    () => navigate('DepositScreen'),
    needsLiveAccount('Deposit', 'deposit'),
    TYPE_CHECK_MENU.DEPOSIT,
  );

export const redirectWD = () =>
  handleRedirect(
    () => checkStatusPin('WithDraw', 'Withdrawal'),
    needsLiveAccount('Penarikan Dana', 'penarikan'),
    TYPE_CHECK_MENU.WITHDRAW,
  );

export const redirectOverbook = () =>
  handleRedirect(
    () => checkStatusPin('OverBook', 'Overbook'),
    needsLiveAccount('Overbook', 'overbook'),
    TYPE_CHECK_MENU.OVERBOOK,
  );
