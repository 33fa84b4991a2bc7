import { View } from 'react-native';
import type { NewsItem } from '@/model/content';
import { getProductNews } from '@/services/api/content';
import { usePagedList, useRetry } from '@/services/hooks';
import { navigate, type SymbolDetailParams } from '@/services/navigation';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { useNewsBodyStyle } from '@/ui/html/styles';
import { PageBar } from '@/ui/page/Page';
import { PagedList } from '@/ui/lists/PagedList';
import { Pill } from '@/ui/Pill';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import type { ChartTask } from '@/features/chart/shared/chartTask';
import { NewsLoading, NewsPreview, NewsRow } from '@/features/content/shared/NewsRow';
import { ReferenceNote } from '@/features/signals/shared/ReferenceNote';

interface SymbolNewsProps {
  params: SymbolDetailParams;
  toChart: (task: ChartTask) => void;
}

/** The news about the page's product. */
export const SymbolNews = ({ params: { symbolId, productSymbol }, toChart }: SymbolNewsProps) => {
  const styles = useStyles();
  const query = { symbol: productSymbol, is_product_detail: 1 } as const;
  const list = usePagedList(getProductNews, productSymbol ? query : null);
  // Only the first page is retried automatically. The skeleton shows meanwhile.
  const isWaiting = useRetry({ ...list, state: list.firstReply ? 'ready' : list.state, reload: list.retry });
  return (
    <View style={styles.tab}>
      <PagedList
        list={isWaiting ? { ...list, state: 'loading' } : list}
        header={<ReferenceNote text={translate('trade-box-content-news')} />}
        renderItem={({ item }) => <ProductNews item={item} symbolId={symbolId} />}
        skeleton={<NewsLoading />}
        empty={<View />}
      />
      <PageBar>
        <Button label={translate('TradeNow')} onPress={() => toChart({ kind: 'manual_order' })} />
      </PageBar>
    </View>
  );
};

const ProductNews = ({ item, symbolId }: { item: NewsItem; symbolId?: string }) => {
  const styles = useStyles();
  const previewStyles = useNewsBodyStyle();
  const badge = item.highlight_type_name === 'Breaking News' && (
    <View style={styles.badge}>
      <Pill label={translate('breaking')} color="red1" />
    </View>
  );
  return (
    <NewsRow
      date={item.created_date}
      title={item.title}
      badge={badge}
      onPress={() =>
        navigate('NewsDetail', { id_news: item.id, page: 'Market Detail News Detail', item, symbolId })
      }
    >
      <NewsPreview html={item.content ?? ''} styles={previewStyles} />
    </NewsRow>
  );
};

const useStyles = createUseStyles(() => ({
  tab: { flex: 1, backgroundColor: theme.lightGrey1 },
  badge: { alignSelf: 'flex-start' },
}));
