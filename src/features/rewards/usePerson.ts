import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';

/** Who gets a reward or takes part in an event, as the profile has it. */
export const usePerson = () => {
  const info = useAppSelector(userSelector).personal_info;
  return {
    name: info?.name ?? '',
    email: info?.email ?? '',
    phone: String(info?.mobile_phone ?? ''),
    address: String(info?.address ?? ''),
  };
};
