import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { wp } from '@/ui/sizes';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface SearchPageProps {
  /** From `useSearch`. */
  search: { text: string; setText: (text: string) => void; clear: () => void };
  placeholder: string;
  onSubmit: () => void;
  /** The results. */
  children: ReactNode;
}

/** A search box on a dark band, with the keyboard open. */
export const SearchPage = ({ search, placeholder, onSubmit, children }: SearchPageProps) => {
  const styles = useStyles();
  return (
    <AboveKeyboard style={styles.page}>
      <View style={styles.band}>
        <SearchInputText
          autoFocus
          removeInput
          returnKeyType="search"
          placeholder={placeholder}
          value={search.text}
          onChangeText={search.setText}
          onRemove={search.clear}
          onSubmitEditing={() => onSubmit()}
        />
      </View>
      {children}
    </AboveKeyboard>
  );
};

export const EmptyProduct = () => (
  <NoResultContent
    image="noProductFound"
    title={'Oops, Pencarian Anda \n Tidak Ditemukan'}
    subTitle="Silakan masukan kata kunci lainnya."
  />
);

const useStyles = createUseStyles(() => ({
  page: { backgroundColor: theme.lightGrey1 },
  band: { paddingHorizontal: wp(20), paddingBottom: wp(14), backgroundColor: theme.dark1 },
}));
