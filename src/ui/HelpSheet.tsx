import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Sheet } from './Sheet';
import { hp } from './sizes';
import { createUseStyles } from './styles';
import { VariantButton } from './VariantButton';

interface HelpSheetProps {
  visible: boolean;
  /** What a screen reader calls it. */
  name: string;
  onClose: () => void;
  children: ReactNode;
}

/** An explanation, and a button to say that it was understood. */
export const HelpSheet = ({ children, onClose, ...sheet }: HelpSheetProps) => {
  const styles = useStyles();
  return (
    <Sheet ownScroll onClose={onClose} {...sheet}>
      <ScrollView style={styles.scroll}>{children}</ScrollView>
      <VariantButton noGradient label="Mengerti" rootStyle={styles.button} onPress={onClose} />
    </Sheet>
  );
};

const useStyles = createUseStyles(() => ({
  scroll: { flexGrow: 0, flexShrink: 1 },
  button: { marginTop: hp(15) },
}));
