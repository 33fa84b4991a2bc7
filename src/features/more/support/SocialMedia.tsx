import { useEffect } from 'react';
import { URL_FACEBOOK, URL_INSTAGRAM, URL_TWITTER, URL_YOUTUBE } from '@/config/settings';
import { openUrl } from '@/platform/linking/openUrl';
import { trackMixpanelPage } from '@/services/analytics';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { useSizes } from '@/ui/sizes';
import { MenuCard } from '../parts/MenuItem';

const ACCOUNTS = [
  { title: 'Instagram', icon: 'camera', address: URL_INSTAGRAM },
  { title: 'Youtube', icon: 'circle-play', address: URL_YOUTUBE },
  { title: 'Facebook', icon: 'thumbs-up', address: URL_FACEBOOK },
  { title: 'Twitter', icon: 'bird', address: URL_TWITTER },
] as const;

const SocialMedia = () => {
  const { wp } = useSizes();
  useEffect(() => void trackMixpanelPage('Other Social Media'), []);
  return (
    <Page>
      <Label line={20} style={{ marginTop: wp(20), marginBottom: wp(4) }}>
        {translate('title_social_media')}
      </Label>
      {ACCOUNTS.map(({ title, icon, address }) => (
        <MenuCard key={title} icon={icon} title={title} onPress={() => void openUrl(address)} />
      ))}
    </Page>
  );
};

export default SocialMedia;
