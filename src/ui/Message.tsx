import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Illustration, type IllustrationProps } from './illustrations';
import { nz, wp } from './sizes';
import { createUseStyles } from './styles';
import { theme } from './theme';

interface MessageProps {
  picture?: IllustrationProps;
  title: string;
  text?: string;
  /** The buttons, one under the other. */
  children?: ReactNode;
}

/** What a sheet or a page has to say: a picture, a title and a text, centred, with the buttons under them. */
export const Message = ({ picture, title, text, children }: MessageProps) => {
  const styles = useStyles();
  return (
    <View style={styles.message}>
      {picture && <Illustration {...picture} />}
      <MessageTitle>{title}</MessageTitle>
      {text !== undefined && <MessageText>{text}</MessageText>}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
};

export const MessageTitle = ({ children, size = 18 }: { children?: string; size?: number }) => {
  const styles = useStyles();
  return (
    <Text role="heading" style={[styles.title, { fontSize: nz(size), lineHeight: nz(size * 1.4) }]}>
      {children}
    </Text>
  );
};

export const MessageText = ({ children, small }: { children: ReactNode; small?: boolean }) => {
  const styles = useStyles();
  return <Text style={[styles.text, small && styles.small]}>{children}</Text>;
};

const useStyles = createUseStyles(() => ({
  message: { alignItems: 'center' },
  title: { marginTop: wp(16), fontFamily: 'Gotham-Bold', color: theme.dark1, textAlign: 'center' },
  text: {
    marginTop: wp(8),
    fontFamily: 'Gotham-Book',
    fontSize: nz(14),
    lineHeight: nz(24),
    color: theme.pendingTitle,
    textAlign: 'center',
  },
  small: { fontSize: nz(12), lineHeight: nz(18) },
  buttons: { width: '100%', gap: wp(10), marginTop: wp(24) },
}));
