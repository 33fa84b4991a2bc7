import { View } from 'react-native';
import { useAppSelector } from '@/store';
import { closeHeaderSelectDialog } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { Sheet } from '@/ui/sheets/Sheet';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { theme } from '@/ui/theme';
import { runAndClose } from './runAndClose';
import { ChoiceRow } from './ChoiceRow';

/** The sheet of a select field with grouped options. */
export const SelectHeaderBottomSheet = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const { visible, items, selectedItem, stateCallback } = useAppSelector(
    ({ generalReducer }) => generalReducer.selectHeaderBottomSheet,
  );
  return (
    <Sheet visible={visible} name="Pilihan" height={wp(300)} onClose={closeHeaderSelectDialog}>
      <TextButton label="Close" color={theme.red1} onPress={closeHeaderSelectDialog} />
      {items.map(({ id, label_header, list_sub_item: [entries = []] }) => (
        <View key={`${id} ${label_header}`} role="radiogroup" aria-label={label_header}>
          <Label role="heading" medium size={10} color="suspended" style={styles.header}>
            {label_header}
          </Label>
          <View style={styles.entries}>
            {entries.map((entry) => (
              <ChoiceRow
                key={entry.value}
                label={entry.sub_label}
                isChosen={
                  entry.label_header === selectedItem?.label_header && entry.value === selectedItem.value
                }
                onPress={() =>
                  runAndClose('selectHeaderBottomSheet', () => stateCallback(entry), closeHeaderSelectDialog)
                }
              />
            ))}
          </View>
        </View>
      ))}
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  header: { marginTop: wp(12) },
  entries: { paddingLeft: wp(12) },
}));
