import type { AlertType } from '@/config/constants';
import { trackMixpanelPage } from '@/services/analytics';
import { checkEmailVerification } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { store } from '@/store';
import type { AlertRequest } from '@/store/general';
import { closeAlert } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { answer } from './answer';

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

/** Runs what a button stands for and closes the alert. One that this opens stays. */
export const closeAfter = (action?: () => void) => answer('alertBottomSheet', () => action?.(), closeAlert);

/** What an alert's own button does: the request's action, or else the type's. */
export const runAlertAction = ({ type, onPressScreen }: AlertRequest) =>
  closeAfter(onPressScreen ?? actions[type]);
