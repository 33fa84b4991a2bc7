import { store } from '@/store';
import { setLastForceLogoutStatus, setLastNetworkStatus } from '@/store/network';

/** After a forced sign-out nothing is sent until a page is used that signs in or leads there. */
export const releaseLatch = () => {
  store.dispatch(setLastNetworkStatus(null));
  store.dispatch(setLastForceLogoutStatus(false));
};
