import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import type { PartnerLink } from '@/model/partners';
import { joinTexts } from '@/pure/texts';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate } from '@/services/navigation';
import { copyWithToast } from '@/services/outside';
import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { Label } from '@/ui/Label';
import { HelpSheet, HelpTopic } from '@/ui/sheets/HelpSheet';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { theme } from '@/ui/theme';
import { Panel } from '../parts/Panel';
import { useFieldStyles } from '../parts/useFieldStyles';
import { InfoLine, Line } from './Line';

interface LinksCardProps {
  links: PartnerLink[];
  clientId?: number;
  refType: string;
}

export const LinksCard = ({ links, clientId, refType }: LinksCardProps) => {
  const edit = () => {
    trackMixpanelPage('Referral Dashboard Edit Username', { 'Referral Type': refType });
    navigate('ReferralLink', { name: links[0]?.url?.replace(`${CLIENT_PATH}/demo/r/`, ''), clientId });
  };
  const icon = { size: 18, color: theme.mainColor };
  return (
    <Panel
      title="Link Referral"
      aside={
        <IconButton
          {...icon}
          icon="pencil"
          name="Ubah Link Referral"
          testID="edit_referral_link"
          onPress={edit}
        />
      }
    >
      {links.map(({ label, url }, index) => {
        const name = index === 2 ? 'Aplikasi QIVA' : label?.slice(0, 4);
        const onCopy = () => void copyWithToast(url, 'Link referral Anda berhasil disalin');
        return (
          <Line
            key={index}
            end={
              <IconButton
                {...icon}
                icon="copy"
                name={joinTexts(' ', 'Salin link', name)}
                testID="copy_link_referral"
                onPress={onCopy}
              />
            }
          >
            <Label size={10} color="textGrey">
              {name}
            </Label>
            <Label selectable color="greenDescription" style={styles.link}>
              {url}
            </Label>
          </Line>
        );
      })}
    </Panel>
  );
};

const MARKUP_INFO = 'Informasi perubahan markup';

/** Tells how a link switches the markup on or off. */
export const MarkupInfo = ({ links, onRetry }: { links?: PartnerLink[]; onRetry?: () => void }) => {
  const { block } = useFieldStyles();
  const [isOpen, setOpen] = useState(false);
  const isOffered = useAppSelector((state) => userSelector(state).referral?.is_show_markup_commission_link);
  if (!isOffered) return null;
  return (
    <Panel>
      <InfoLine label={MARKUP_INFO} onPress={() => setOpen(true)} />
      <HelpSheet visible={isOpen} name={MARKUP_INFO} onClose={() => setOpen(false)}>
        <HelpTopic title={MARKUP_INFO} paragraphs={[]} />
        <Label>
          Jika ingin mengubah markup Anda, silakan menambahkan <Label bold>?m=y </Label>atau{' '}
          <Label bold>?m=n </Label>di belakang sales link Anda. Contoh:
        </Label>
        {links?.map(({ label, url }, index) => (
          <Label key={index} style={block}>
            {`Untuk ${label}: \n `}
            <Label bold>{url}</Label>
          </Label>
        ))}
        {onRetry && <NotLoaded onRetry={onRetry} />}
      </HelpSheet>
    </Panel>
  );
};

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
