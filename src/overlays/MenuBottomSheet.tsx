import { useAppSelector } from '@/store';
import { closeMenuDialog } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { runAndClose } from './runAndClose';

export const MenuBottomSheet = () => {
  const styles = useStyles();
  const { visible, items, titleMenu } = useAppSelector(
    ({ generalReducer }) => generalReducer.menuBottomSheet,
  );
  return (
    <Sheet visible={visible} title={titleMenu} onClose={closeMenuDialog}>
      {items.map(({ label, handlePress }, index) => (
        <Pressable
          key={label}
          role="button"
          aria-label={label}
          onPress={() => runAndClose('menuBottomSheet', handlePress, closeMenuDialog)}
          style={({ pressed }) => [styles.row, index > 0 && styles.divided, pressed && styles.pressed]}
        >
          <Label medium>{label}</Label>
        </Pressable>
      ))}
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { minHeight: wp(44), justifyContent: 'center' },
  divided: { borderTopWidth: 1, borderTopColor: theme.borderLine },
  pressed: { opacity: 0.6 },
}));
