import { useState } from 'react';
import { View } from 'react-native';
import { URL_PUSH_HELP } from '@/config/settings';
import { sendTestNotification } from '@/services/api/notifications';
import { useInterval } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { submitRequest } from '@/services/request/submit';
import { store } from '@/store';
import { notificationTokenSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { MessageText, MessageTitle } from '@/ui/Message';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const COOLDOWN_SECONDS = 30;

const ALLOWED = {
  picture: 'pushAllowed',
  title: 'Yay! Notifikasi Anda sudah aktif',
  text: 'Sekarang Anda akan menerima notifikasi signal, promo eksklusif dan informasi terbaru dari QIVA.',
} as const;

const MISSING = {
  picture: 'pushMissing',
  title: 'Oops, notifikasi Anda belum aktif',
  text: 'Aktifkan notifikasi push Anda untuk menerima notifikasi peluang trading terkini, promo eksklusif dan informasi seputar QIVA.',
} as const;

/** Tells whether the system lets the app show pushes, and offers a test push or the way to allow them. */
export const PermissionCard = ({ isAllowed, onActivate }: { isAllowed: boolean; onActivate: () => void }) => {
  const styles = useStyles();
  const [secondsLeft, setSecondsLeft] = useState(-1);
  const isCoolingDown = secondsLeft >= 0;
  useInterval(() => setSecondsLeft((seconds) => seconds - 1), isCoolingDown ? 1000 : null);

  const submitTestNotification = async () => {
    const token_code = notificationTokenSelector(store.getState()).fcm;
    await submitRequest(() => sendTestNotification({ token_code }), {
      loader: true,
      onDone: () => setSecondsLeft(COOLDOWN_SECONDS),
    });
  };

  const { picture, title, text } = isAllowed ? ALLOWED : MISSING;
  return (
    <View style={styles.card}>
      <Illustration name={picture} height={96} />
      <MessageTitle size={16}>{title}</MessageTitle>
      <View style={styles.text}>
        <MessageText small>{text}</MessageText>
      </View>
      {isCoolingDown ? (
        <>
          <SubmitButton isReady={false} label="Tes Notifikasi" />
          <Label center color="textGrey">
            Anda akan menerima konfirmasi notifikasi push dalam waktu{' '}
            <Label bold tabular color="dark1">{`${secondsLeft} detik`}</Label>
          </Label>
        </>
      ) : isAllowed ? (
        <VariantButton noGradient label="Tes Notifikasi" onPress={submitTestNotification} />
      ) : (
        <Button label="Aktifkan Sekarang" onPress={onActivate} />
      )}
      {(isCoolingDown || isAllowed) && (
        <Label center color="textGrey">
          Belum menerima push notifikasi?{' '}
          <TextLink onPress={() => navigate('Help', { link: URL_PUSH_HELP })}>
            Kunjungi support center QIVA
          </TextLink>
        </Label>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { alignItems: 'center', gap: wp(10), padding: wp(20), backgroundColor: theme.white },
  text: { marginBottom: wp(6) },
}));
