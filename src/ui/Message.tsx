import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Illustration, type IllustrationProps } from './illustrations';
import { Label } from './Label';
import { createUseStyles } from './styles';

interface MessageProps {
  picture?: IllustrationProps;
  title: string;
  text?: string;
  /** The buttons, one under the other. */
  children?: ReactNode;
}

/** A picture, a title and a text, centred, with the buttons under them. */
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

export const MessageTitle = ({ children, size = 18 }: { children?: string; size?: number }) => (
  <Label role="heading" bold center size={size} line={size * 1.4} color="dark1">
    {children}
  </Label>
);

export const MessageText = ({ children, small = false }: { children: string; small?: boolean }) => (
  <Label center size={small ? 12 : 14} line={small ? 18 : 24} color="pendingTitle">
    {children}
  </Label>
);

const useStyles = createUseStyles(({ wp }) => ({
  message: { alignItems: 'center', gap: wp(10) },
  buttons: { width: '100%', gap: wp(10), marginTop: wp(14) },
}));
