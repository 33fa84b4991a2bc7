import { store } from '@/store';
import { setLastForceLogoutStatus, setLastNetworkStatus } from '@/store/network';
import { reportForcedEnd } from './report';
import type { Call } from './types';

/** From here on nothing is sent, until a sign-in page is used. */
export const latch = (call: Call, status: 401 | 500 | 503, reason: unknown) => {
  store.dispatch(setLastNetworkStatus(status));
  if (call.isReported) return;
  reportForcedEnd(call, status, reason);
  store.dispatch(setLastForceLogoutStatus(true));
};
