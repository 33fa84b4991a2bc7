import { useEffect } from 'react';
import { View } from 'react-native';
import { SUPPORT_EMAIL } from '@/config/settings';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate, pop, type RouteParams, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { MessageText, MessageTitle } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { RedirectToProgramme } from './RedirectToProgramme';

const STATUSES = {
  process: {
    picture: 'inReview',
    title: 'Akun Referral Anda Sedang Diproses',
    description:
      'Permintaan kode dan Akun Referral Anda sedang diproses. Anda akan menerima konfirmasi melalui email dalam waktu sekitar 1 hari kerja.',
    word: 'Diproses',
    color: 'inProgress',
    box: { backgroundColor: '#F4FFFF', borderColor: '#56CCF2' },
    tracked: 'in progress',
  },
  reject: {
    picture: 'notEligible',
    title: 'Akun Referral Anda Belum Disetujui',
    description: 'Mohon maaf pembukaan Akun Referral Anda belum dapat kami setujui karena',
    word: 'Ditolak',
    color: 'rejected',
    box: { backgroundColor: '#FFF4F7', borderColor: theme.rejected },
    tracked: 'rejected',
  },
  suspend: {
    picture: 'partnerSuspended',
    title: 'Akun Referral Anda Sudah Tidak Aktif',
    description: (
      <>
        Maaf, Akun Referral Anda saat ini sudah tidak aktif. Silakan hubungi{' '}
        <Label selectable line={18} color="greenDemo">
          {SUPPORT_EMAIL}
        </Label>{' '}
        untuk informasi lebih lanjut.
      </>
    ),
    word: 'Tidak Aktif',
    color: 'suspended',
    box: { backgroundColor: '#F3F3F3', borderColor: theme.suspended },
    tracked: undefined,
  },
} as const;

/** The status of a referral account that isn't active: in review, rejected or suspended. */
export default function ReferralStatus() {
  const { type, ...params } = useParams<'ReferralStatus'>();
  return type && type in STATUSES ? <Status type={type} {...params} /> : <RedirectToProgramme />;
}

const Status = ({ type, reason, onBackButton }: RouteParams['ReferralStatus']) => {
  const styles = useStyles();
  const { picture, title, description, word, color, box, tracked } = STATUSES[type];
  const goBack = () => (onBackButton ? onBackButton() : pop());
  useHeader({ backFunction: goBack });
  useBackPress(true, goBack);
  useEffect(() => {
    if (tracked) trackMixpanelPage('Referral Register Status', { 'Referral Status': tracked });
  }, [tracked]);

  return (
    <Page white>
      <View style={styles.content}>
        <Illustration name={picture} height={98} />
        <MessageTitle size={16}>{title}</MessageTitle>
        <View>
          <Label center line={18} color="pendingTitle">
            {description}
          </Label>
          {!!reason && <MessageText small>{reason}</MessageText>}
        </View>
        <View style={[styles.box, box]}>
          <Label color="pendingTitle">Status Referral</Label>
          <Label bold size={16} color={color}>
            {word}
          </Label>
        </View>
        {type === 'reject' && (
          <>
            <MessageText small>
              Apabila Anda ingin mengulang proses pendaftaran Akun Referral, silakan klik tombol di bawah.
            </MessageText>
            <Button
              testID="register_referral_button"
              label="BUKA AKUN REFERRAL"
              onPress={() => navigate('ProgramReferral')}
            />
          </>
        )}
      </View>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  content: { alignItems: 'center', gap: wp(16), paddingTop: wp(40) },
  box: {
    width: '100%',
    alignItems: 'center',
    gap: wp(4),
    padding: wp(14),
    borderWidth: 1,
    borderRadius: wp(10),
  },
}));
