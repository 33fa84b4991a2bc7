import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Illustration, type IllustrationName } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { MessageTitle } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';

interface ConfirmSheetProps {
  visible: boolean;
  picture: IllustrationName;
  title: string;
  /** The question. */
  children: ReactNode;
  confirmLabel: string;
  isSubmitting?: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks before an option of an account is switched on or off. */
export const ConfirmSheet = (props: ConfirmSheetProps) => {
  const { visible, picture, title, children, confirmLabel, isSubmitting, onConfirm, onClose } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      name={title}
      onClose={onClose}
      bar={
        <ButtonRow>
          <VariantButton noGradient label="Batalkan" onPress={onClose} />
          <Button label={confirmLabel} isSubmitting={isSubmitting} onPress={onConfirm} />
        </ButtonRow>
      }
    >
      <View style={styles.words}>
        <Illustration name={picture} height={130} />
        <MessageTitle>{title}</MessageTitle>
        <Label center size={13} line={21} color="pendingTitle">
          {children}
        </Label>
      </View>
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ words: { alignItems: 'center', gap: wp(10) } }));
