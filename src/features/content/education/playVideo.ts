import { getIpAddress } from '@/platform/ipAddress';
import { navigate, type ParamsOf } from '@/services/navigation';
import { store } from '@/store';
import { userSelector } from '@/store/selectors';

/** Opens the video page. The site keeps the viewing record by the user's id. */
export const playVideo = async ({ user_id, ...video }: ParamsOf<'SpreadoutVideo'>) =>
  navigate('SpreadoutVideo', {
    ...video,
    user_id: user_id ?? userSelector(store.getState()).personal_info?.user_id,
    ip_address: await getIpAddress(),
  });
