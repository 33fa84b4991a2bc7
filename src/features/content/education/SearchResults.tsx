import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { capitalizeFirstLetter } from '@/pure/texts';
import { trackMixpanelPage } from '@/services/analytics';
import { Label } from '@/ui/Label';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { EmptyProduct } from '../shared/SearchPage';

/** How many matches a search asks for at first. */
export const SEARCH_LIMIT = 2;

export const reportResult = (page: string, isEmpty: boolean, keyword: string) =>
  void trackMixpanelPage(page, {
    'Search result': isEmpty ? 'No Result' : 'Video result',
    'Search Keyword': keyword,
  });

interface SearchResultsProps {
  search: { state: string; reload: () => void };
  reply?: { is_autocorrect?: boolean | number; suggestion_text?: string };
  isEmpty: boolean;
  children: ReactNode;
}

/** The results of a course or tutorial search, under the server's spelling correction. */
export const SearchResults = ({ search, reply, isEmpty, children }: SearchResultsProps) => {
  const styles = useStyles();
  if (!reply && search.state === 'loading') return <BaseLoader />;
  if (!reply) return search.state === 'failed' && <LoadFailed onRetry={search.reload} />;
  if (isEmpty) return <EmptyProduct />;
  const suggestion = capitalizeFirstLetter(reply.suggestion_text ?? '');
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.results}>
      {!!reply.is_autocorrect && (
        <View style={styles.correction}>
          <Label>
            Apa yang dimaksud <Label bold>{suggestion}?</Label>
          </Label>
          <Label>
            Menunjukkan hasil pencarian untuk: <Label bold>{suggestion}</Label>
          </Label>
        </View>
      )}
      {children}
    </ScrollView>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  results: { paddingHorizontal: wp(20), paddingBottom: wp(48) },
  correction: { gap: wp(2), paddingTop: wp(12) },
}));
