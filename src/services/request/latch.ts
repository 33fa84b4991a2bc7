import { store } from '@/store';
import { setLastForceLogoutStatus, setLastNetworkStatus } from '@/store/network';
import { reportForcedEnd } from './report';
import type { Call } from './types';

/** The forced sign-out latch: blocks every request until `releaseLatch`. */
export const latch = (call: Call, status: 401 | 500 | 503, reason: unknown) => {
  store.dispatch(setLastNetworkStatus(status));
  if (call.isReported) return;
  reportForcedEnd(call, status, reason);
  store.dispatch(setLastForceLogoutStatus(true));
};

/** Unblocks requests, for the pages before a sign-in. */
export const releaseLatch = () => {
  store.dispatch(setLastNetworkStatus(null));
  store.dispatch(setLastForceLogoutStatus(false));
};
