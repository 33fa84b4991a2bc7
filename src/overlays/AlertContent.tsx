import { View } from 'react-native';
import type { AlertRequest } from '@/store/general';
import { Html } from '@/ui/html/Html';
import { Illustration } from '@/ui/illustrations';
import { MessageText, MessageTitle } from '@/ui/Message';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { alertPreset } from './alertTypes';

export const AlertContent = (request: AlertRequest) => {
  const styles = useStyles();
  const preset = alertPreset(request.type);
  const text = request.description || 'Maaf terjadi kesalahan';
  return (
    <View style={styles.content}>
      {request.headComponent?.()}
      {preset.picture && <Illustration {...preset.picture} />}
      {request.mainComponent?.()}
      <MessageTitle size={preset.titleSize}>{request.title ?? preset.title}</MessageTitle>
      {preset.titleOnly ? null : request.description_type === 'html' ? (
        <Html source={text} styles={styles} />
      ) : (
        <MessageText small={preset.smallText}>{text}</MessageText>
      )}
      {request.bottomComponent?.()}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  content: { alignItems: 'center', gap: wp(10) },
  /** The base style of HTML descriptions, to match the plain ones. */
  text: {
    fontFamily: fonts.regular,
    fontSize: nz(14),
    lineHeight: nz(24),
    color: theme.pendingTitle,
    textAlign: 'center',
  },
}));
