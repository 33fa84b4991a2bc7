import { navigate, replace } from '@/services/navigation';

/** Returns to the account list, and has it load anew. */
export const backToFreshList = () => {
  navigate('MyAccount');
  replace('MyAccount');
};
