import { useDeferredValue, useState } from 'react';
import { FlatList, View } from 'react-native';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import type { SelectRequest } from '@/store/general';
import { closeSelectDialog } from '@/store/overlays';
import { translate } from '@/texts';
import { Icon } from '@/ui/Icon';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { Sheet, useListEnd } from '@/ui/sheets/Sheet';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { theme } from '@/ui/theme';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { runAndClose } from './runAndClose';
import { ChoiceRow } from './ChoiceRow';

export const SelectBottomSheet = () => {
  const { wp } = useSizes();
  const { visible, openingId, ...request } = useAppSelector(
    ({ generalReducer }) => generalReducer.selectBottomSheet,
  );
  return (
    <Sheet
      visible={visible}
      title={request.titleBottomSheet || undefined}
      name={request.placeholder || 'Pilihan'}
      height={wp(request.bottomButton ? 442 : 300)}
      ownScroll
      bar={request.bottomButton && <AddAccount />}
      onClose={closeSelectDialog}
    >
      <Choices key={openingId} {...request} />
    </Sheet>
  );
};

const SEARCHABLE_FROM = 7;

const Choices = ({
  items,
  selectedItem,
  stateCallback,
  placeholder,
  titleBottomSheet,
  bottomButton,
}: SelectRequest) => {
  const styles = useStyles();
  const end = useListEnd();
  const [search, setSearch] = useState('');
  const query = useDeferredValue(search).toLowerCase();
  const labels = items.map(({ label }) => label.toLowerCase());
  const found = query ? items.filter((_, index) => labels[index]?.includes(query)) : items;

  return (
    <>
      {!titleBottomSheet && <TextButton label="Close" color={theme.red1} onPress={closeSelectDialog} />}
      {items.length >= SEARCHABLE_FROM && (
        <SearchInputText
          value={search}
          onChangeText={setSearch}
          placeholder={placeholder || 'Cari...'}
          removeInput
          onRemove={() => setSearch('')}
          rootStyle={styles.search}
        />
      )}
      <FlatList
        role="radiogroup"
        data={found}
        style={[styles.list, !bottomButton && end.style]}
        contentContainerStyle={[styles.rows, !bottomButton && end.contentContainerStyle]}
        initialNumToRender={8}
        windowSize={5}
        keyExtractor={(_, index) => `${index}`}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Line}
        renderItem={({ item: { value, label } }) => (
          <ChoiceRow
            label={label}
            isChosen={value === selectedItem}
            onPress={() => runAndClose('selectBottomSheet', () => stateCallback(value), closeSelectDialog)}
          />
        )}
      />
    </>
  );
};

const AddAccount = () => (
  <VariantButton
    noGradient
    label={translate('addBankAccount')}
    testID="btn_cancel"
    prepend={plus}
    onPress={() => {
      closeSelectDialog();
      navigate('addBankAccount', { origin: 'manualDeposit' });
    }}
  />
);

const plus = () => <Icon name="plus" size={18} color={theme.mainColor} />;
const Line = () => <View style={{ height: 1, backgroundColor: theme.borderLine }} />;

const useStyles = createUseStyles(({ wp }) => ({
  /** Wider than its rows, so that the ring around a focused row isn't cut off. */
  list: { marginHorizontal: -wp(6) },
  rows: { padding: wp(6) },
  search: { height: wp(40), marginVertical: wp(8), backgroundColor: theme.lightGrey1 },
}));
