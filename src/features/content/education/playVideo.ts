import { getIpAddress } from '@/platform/ipAddress';
import { navigate, type ParamsOf } from '@/services/navigation';
import { store } from '@/store';
import { userSelector } from '@/store/selectors';

/** Opens the video page. Its site needs the user's id to record what has been watched. */
export const playVideo = async ({ user_id, ...video }: ParamsOf<'SpreadoutVideo'>) =>
  navigate('SpreadoutVideo', {
    ...video,
    user_id: user_id ?? userSelector(store.getState()).personal_info?.user_id,
    ip_address: await getIpAddress(),
  });
