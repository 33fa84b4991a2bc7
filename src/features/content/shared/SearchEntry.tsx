import { Pressable } from '@/ui/Pressable';
import { SearchInputText } from '@/ui/fields/SearchInputText';

/** Looks like a search box, and opens a search page. */
export const SearchEntry = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" aria-label={label} onPress={onPress}>
    <SearchInputText isNoTyping placeholder={label} />
  </Pressable>
);
