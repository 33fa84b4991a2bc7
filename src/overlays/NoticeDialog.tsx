import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Button } from '@/ui/Button';
import { Dialog } from '@/ui/Dialog';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface NoticeDialogProps {
  visible: boolean;
  picture: ReactNode;
  title?: string;
  message: string;
  /** Its label; pressing it closes the dialog. */
  button: string;
  onClose: () => void;
}

/** A picture, a few words and a button that closes them. */
export const NoticeDialog = ({ visible, picture, title, message, button, onClose }: NoticeDialogProps) => {
  const styles = useStyles();
  return (
    <Dialog visible={visible} name={title || message} onClose={onClose}>
      {picture}
      {!!title && <Text style={styles.title}>{title}</Text>}
      <Text style={[styles.message, !title && styles.alone]}>{message}</Text>
      <Button label={button} rootStyle={styles.button} onPress={onClose} />
    </Dialog>
  );
};

const useStyles = createUseStyles(() => {
  const bold = { fontFamily: 'Gotham-Bold', fontSize: nz(14), lineHeight: nz(22), color: theme.dark1 };
  return {
    title: { ...bold, marginTop: wp(12), textAlign: 'center' },
    message: {
      marginVertical: wp(12),
      fontFamily: 'Gotham-Book',
      fontSize: nz(12),
      lineHeight: nz(18),
      textAlign: 'center',
    },
    alone: bold,
    button: { width: '50%', height: wp(36), marginTop: 'auto' },
  };
});
