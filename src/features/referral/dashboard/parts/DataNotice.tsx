import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/store';
import { closeDetailInfo, openDetailInfo } from '@/store/overlays';
import { TextLink } from '@/ui/buttons/TextLink';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { HelpSheet, HelpTopic } from '@/ui/sheets/HelpSheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const DETAILS = {
  title: 'Informasi Larangan Penyalahgunaan Data Nasabah',
  description:
    'Data pribadi yang tampil telah disetujui Nasabah. Referral dilarang menyalahgunakan, meneruskan, dan menyebarluaskan data pribadi ini baik secara individu atau bersama-sama kepada pihak lain. Data ini merupakan ringkasan dan bukan kondisi keuangan Nasabah.',
};

export const Notice = ({ icon, children }: { icon: 'info' | 'circle-alert'; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <Icon name={icon} size={16} color={theme.incompleteText} />
      <Label size={11} style={styles.text}>
        {children}
      </Label>
    </View>
  );
};

/** Heads every list that shows clients' personal data. */
export const DesclaimerReferralData = () => (
  <Notice icon="info">
    <Label bold size={11}>
      Pemberitahuan
    </Label>
    : Referral dilarang menyalahgunakan data pribadi milik Nasabah.{' '}
    <TextLink onPress={() => openDetailInfo({ data: DETAILS })}>Baca selengkapnya</TextLink>
  </Notice>
);

export const DetailInfoBottomSheet = () => {
  const { visible, data } = useAppSelector((state) => state.generalReducer.detailInfo);
  return (
    <HelpSheet visible={visible} name={data?.title ?? ''} onClose={() => closeDetailInfo()}>
      <HelpTopic title={data?.title} paragraphs={[data?.description]} />
    </HelpSheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  notice: {
    flexDirection: 'row',
    gap: wp(8),
    marginTop: wp(12),
    padding: wp(12),
    borderRadius: wp(8),
    backgroundColor: theme.bgDesclaimer,
  },
  text: { flex: 1 },
}));
