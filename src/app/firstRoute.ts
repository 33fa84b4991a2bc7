import type { RouteName } from '@/services/navigation';
import type { RootState } from '@/store';

/** The initial route, once the stored session has been resumed or has ended. */
export const firstRoute = ({ authorizationReducer, generalReducer }: RootState): RouteName => {
  const { inLoginSession, hasStoredPin, hasRefreshToken } = authorizationReducer;
  if (inLoginSession) return 'Dashboard';
  if (!generalReducer.viewPrelogin) return 'videoOnboarding';
  return hasStoredPin && hasRefreshToken ? 'pinRegistration' : 'Login';
};
