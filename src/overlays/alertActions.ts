import type { AlertType } from '@/config/constants';
import { trackMixpanelPage } from '@/services/analytics';
import { checkEmailVerification } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { store } from '@/store';
import type { AlertRequest } from '@/store/general';
import { closeAlert } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { runAndClose } from './runAndClose';

const actions: Partial<Record<AlertType, () => void>> = {
  HANDLE_DEPOSIT_DEMO: () => {
    const { personal_info } = userSelector(store.getState());
    void checkEmailVerification(personal_info?.email ?? '', 'CreateLiveAccountRevamp');
  },
  INSUFFICIENT_MONEY: () => {
    navigate('DepositScreen');
    trackMixpanelPage('Failed withdraw, Insufficient balance');
  },
};

/** Runs a button's action and closes the alert, unless the action opened a new one. */
export const closeAfter = (action?: () => void) =>
  runAndClose('alertBottomSheet', () => action?.(), closeAlert);

/** What an alert's own button does: the request's action, or else the type's. */
export const runAlertAction = ({ type, onPressScreen }: AlertRequest) =>
  closeAfter(onPressScreen ?? actions[type]);
