import { StyleSheet, View } from 'react-native';
import { joinTexts } from '@/pure/texts';
import { openMenuDialog } from '@/store/overlays';
import { IconButton } from '@/ui/buttons/IconButton';
import { Pill } from '@/ui/Pill';
import type { ThemeColor } from '@/ui/theme';
import { Column } from '../parts/Panel';

export const StatusColumn = ({ label, color }: { label?: string; color?: ThemeColor }) => (
  <Column label="Status">
    <View style={styles.start}>
      <Pill
        label={label ?? '-'}
        color={color ?? 'fullTransparent'}
        textColor={!color ? 'dark2' : color === 'inactive' ? 'outStock' : 'white'}
      />
    </View>
  </Column>
);

interface CardMenuProps {
  /** Whose card it is. */
  name: string;
  testID: string;
  onPress: () => void;
}

export const CardMenu = ({ name, ...button }: CardMenuProps) => (
  <IconButton icon="ellipsis-vertical" name={joinTexts(' ', 'Opsi', name)} {...button} />
);

export const offer = (label: string, handlePress: () => void) =>
  openMenuDialog({ titleMenu: 'Opsi', items: [{ label, handlePress }] });

const styles = StyleSheet.create({ start: { alignItems: 'flex-start' } });
