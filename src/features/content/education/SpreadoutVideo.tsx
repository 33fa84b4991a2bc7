import { CLIENT_PATH } from '@/config/settings';
import { type ParamsOf, useParams } from '@/services/navigation';
import { translate } from '@/texts';
import { WebPage } from '@/ui/page/WebPage';

export const videoAddress = ({
  url,
  uri,
  course_id,
  video_id,
  user_id,
  ip_address,
  autoPlay,
}: ParamsOf<'SpreadoutVideo'>) => {
  if (url) return url;
  if (uri) return `${uri}?autoplay=true`;
  // A link can open the page without naming a video.
  if (video_id === undefined) return '';
  const fields = { course_id, video_id, user_id, ip_address, autoplay: autoPlay ? 1 : 0 };
  const query = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
  return `${CLIENT_PATH}/academy/coursedetail-mobile-view?${query.join('&')}`;
};

const SpreadoutVideo = () => {
  const address = videoAddress(useParams<'SpreadoutVideo'>());
  return <WebPage key={address} hasVideo address={address} title={translate('Video')} />;
};

export default SpreadoutVideo;
