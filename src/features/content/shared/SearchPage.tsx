import type { ReactNode } from 'react';
import { SearchBand } from '@/ui/fields/SearchBand';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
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

export const SearchPage = ({ search, placeholder, onSubmit, children }: SearchPageProps) => {
  const styles = useStyles();
  return (
    <AboveKeyboard style={styles.page}>
      <SearchBand
        returnKeyType="search"
        placeholder={placeholder}
        value={search.text}
        onChangeText={search.setText}
        onRemove={search.clear}
        onSubmitEditing={() => onSubmit()}
      />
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
}));
