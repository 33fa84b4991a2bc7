import type { RouteName } from '@/services/navigation';
import type { RootState } from '@/store';

/** Where the app begins, once the stored session goes on or has ended. */
export const firstRoute = ({ authorizationReducer, generalReducer }: RootState): RouteName => {
  const { inLoginSession, hasStoredPin, hasRefreshToken } = authorizationReducer;
  if (inLoginSession) return 'Dashboard';
  if (!generalReducer.viewPrelogin) return 'videoOnboarding';
  return hasStoredPin && hasRefreshToken ? 'pinRegistration' : 'Login';
};
