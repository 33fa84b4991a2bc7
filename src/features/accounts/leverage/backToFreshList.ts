import { navigate, replace } from '@/services/navigation';

/** Returns to the account list and reloads it. */
export const backToFreshList = () => {
  navigate('MyAccount');
  replace('MyAccount');
};
