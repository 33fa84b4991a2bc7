import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Dialog } from '@/ui/sheets/Dialog';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';

interface NoticeDialogProps {
  visible: boolean;
  picture: ReactNode;
  title?: string;
  message: string;
  /** The label of the button that closes the dialog. */
  button: string;
  onClose: () => void;
}

/** A dialog with a picture, a few words and one button. */
export const NoticeDialog = ({ visible, picture, title, message, button, onClose }: NoticeDialogProps) => {
  const styles = useStyles();
  return (
    <Dialog visible={visible} name={title || message} onClose={onClose}>
      <View style={styles.words}>
        {picture}
        {!!title && <Heading>{title}</Heading>}
        {title ? <Label center>{message}</Label> : <Heading>{message}</Heading>}
      </View>
      <Button label={button} rootStyle={styles.button} onPress={onClose} />
    </Dialog>
  );
};

const Heading = ({ children }: { children: string }) => (
  <Label bold center size={14} line={22} color="dark1">
    {children}
  </Label>
);

const useStyles = createUseStyles(({ wp }) => ({
  words: { alignItems: 'center', gap: wp(12), marginBottom: wp(16) },
  button: { width: '50%', height: wp(36), marginTop: 'auto' },
}));
