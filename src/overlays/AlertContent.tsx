import { View } from 'react-native';
import { pop } from '@/services/navigation';
import type { AlertRequest } from '@/store/general';
import { closeAlert } from '@/store/overlays';
import { Button } from '@/ui/Button';
import { Html } from '@/ui/Html';
import { Illustration } from '@/ui/illustrations';
import { MessageText, MessageTitle } from '@/ui/Message';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { VariantButton } from '@/ui/VariantButton';
import { runAlertAction } from './alertActions';
import { alertTypes, type AlertLook } from './alertTypes';

export const AlertContent = (request: AlertRequest) => {
  const styles = useStyles();
  const look: Partial<AlertLook> = alertTypes[request.type] ?? {};
  const text = request.description || 'Maaf terjadi kesalahan';
  return (
    <View style={styles.content}>
      {request.headComponent?.()}
      {look.picture && <Illustration {...look.picture} />}
      {request.mainComponent?.()}
      <MessageTitle size={look.titleSize}>{request.title ?? look.title}</MessageTitle>
      <MessageText small={look.smallText}>
        {request.description_type === 'html' ? <Html source={text} /> : text}
      </MessageText>
      {request.bottomComponent?.()}
      <AlertButtons request={request} look={look} />
    </View>
  );
};

const AlertButtons = ({ request, look }: { request: AlertRequest; look: Partial<AlertLook> }) => {
  const styles = useStyles();
  const { onSubmit, confirmBtn } = request;
  const act = () => runAlertAction(request);
  const leave = () => {
    closeAlert();
    pop();
  };
  const confirm = () => {
    confirmBtn?.callBack?.();
    closeAlert();
  };
  return (
    <View style={styles.buttons}>
      {onSubmit && (
        <>
          <Button label="Coba Lagi" onPress={onSubmit} />
          <VariantButton noGradient label="Batal" onPress={leave} />
        </>
      )}
      {confirmBtn?.callBack && (
        <View style={styles.pair}>
          <VariantButton noGradient={!look.filled} label="Nanti Saja" rootStyle={styles.half} onPress={act} />
          <Button label={confirmBtn.label} rootStyle={styles.half} onPress={confirm} />
        </View>
      )}
      {!onSubmit && !confirmBtn?.callBack && (
        <VariantButton noGradient={!look.filled} label={look.button} onPress={act} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  content: { alignItems: 'center' },
  buttons: { width: '100%', gap: wp(10), marginTop: wp(24) },
  pair: { flexDirection: 'row', gap: wp(10) },
  half: { flex: 1 },
}));
