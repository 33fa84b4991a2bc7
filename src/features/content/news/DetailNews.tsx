import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { RelatedArticle } from '@/model/content';
import { dateText } from '@/pure/dates';
import { sameId } from '@/pure/ids';
import { trackMixpanelPage } from '@/services/analytics';
import { getNewsDataDetail } from '@/services/api/content';
import { useLoad, useToday } from '@/services/hooks';
import { type ParamsOf, replace, useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { productFinder } from '@/store/productFinder';
import { tradeableSymbolSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { updatedAtParser } from '@/texts/updatedAt';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Card } from '@/ui/Card';
import { Html } from '@/ui/html/Html';
import type { HtmlStyles } from '@/ui/html/styles';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { TapGuard } from '@/ui/TapGuard';
import { fonts, theme } from '@/ui/theme';
import { ArticleLoading } from '../shared/ArticleLoading';

const SCROLL_DELAY_MS = 200;

/** A news article. The key drops the former article's state when a link opens another one here. */
const DetailNews = () => {
  const params = useParams<'NewsDetail'>();
  return <Article key={params.id_news} {...params} />;
};

const Article = ({ id_news, breaking, page, item }: Partial<ParamsOf<'NewsDetail'>>) => {
  const styles = useStyles();
  const bodyStyles = useBodyStyles();
  const scroll = useRef<ScrollView>(null);
  const tradeable = useAppSelector(tradeableSymbolSelector);

  const report = useEffectEvent(() => {
    const categories = item?.categories?.map(({ category_name }) => category_name) ?? [];
    if (page)
      void trackMixpanelPage(page, { 'News Category': categories.join(','), 'News Title': item?.title });
  });
  useEffect(() => report(), []);

  // A related article shows its card's data at once, while the full text loads.
  const [tapped, setTapped] = useState<{ entry: RelatedArticle; related: RelatedArticle[] }>();
  const id = tapped?.entry.id ?? id_news;
  const { data, reply, state, reload } = useLoad(getNewsDataDetail, id === undefined ? null : { id }, {
    perAccount: false,
  });
  const article = data ?? tapped?.entry;
  const related = (data ? reply?.related : tapped?.related) ?? [];
  const updated = dateText(data ? data.updated_date : tapped?.entry.published_date, 'DD MMM YYYY | HH:mm');
  const openRelated = (entry: RelatedArticle) => {
    setTapped({ entry, related });
    setTimeout(() => scroll.current?.scrollTo({ x: 0, y: 0 }), SCROLL_DELAY_MS);
  };

  const symbols = data?.products?.[0]?.symbol;
  const trade = () => {
    const symbolId = symbols?.findLast((symbol) => tradeable.includes(symbol));
    if (!symbolId) return;
    const product = productFinder(symbolId);
    replace('symbolDetail', {
      symbolId,
      productSymbol: product?.product_symbol,
      productId: product?.product,
      directEmitter: true,
      activeTabIndex: 0,
      isSignal: false,
    });
  };

  return (
    <Page
      wide
      ref={scroll}
      bar={<SubmitButton isReady={!!symbols} label="Trading Sekarang" onPress={trade} />}
    >
      {!article && (state === 'loading' ? <ArticleLoading /> : <LoadFailed onRetry={reload} />)}
      {article && (
        <View style={styles.article}>
          <SvgImage fullUri={article.file_url} style={styles.picture} />
          <Label role="heading" bold size={17} line={24} color="dark1">
            {article.title}
          </Label>
          {updated !== '-' && (
            <Label size={10} color="textGrey">
              Updated {updated} WIB
            </Label>
          )}
          {state === 'failed' && <NotLoaded onRetry={reload} />}
          <Html source={article.content ?? ''} styles={bodyStyles} />
        </View>
      )}
      {article && breaking !== 'breaking-news' && (
        <View style={styles.related}>
          <Label role="heading" bold size={14} color="dark1" style={styles.heading}>
            Berita Terkait
          </Label>
          {related
            .filter((entry) => entry.category_name === article.category_name && !sameId(entry.id, article.id))
            .map((entry) => (
              <RelatedCard key={entry.id} entry={entry} onPress={() => openRelated(entry)} />
            ))}
          {/* A tap puts another card under the finger, which a double tap would open too. */}
          <TapGuard key={id} />
        </View>
      )}
    </Page>
  );
};

const RelatedCard = ({ entry, onPress }: { entry: RelatedArticle; onPress: () => void }) => {
  const styles = useStyles();
  const today = useToday();
  return (
    <Pressable role="button" aria-label={entry.title} testID="related" onPress={onPress}>
      <Card style={styles.card}>
        <SvgImage fullUri={entry.file_url} style={styles.thumbnail} />
        <Label size={10} color="textGrey">
          {updatedAtParser(entry.published_date, today)}
        </Label>
        <Label bold center size={11} color="dark1" style={styles.cardTitle}>
          {entry.title}
        </Label>
        <Label medium size={11} color="mainColor">
          {translate('readMore')}
        </Label>
      </Card>
    </Pressable>
  );
};

const useBodyStyles = createUseStyles(({ nz, wp }): HtmlStyles => ({
  text: { fontFamily: fonts.serif, fontSize: nz(12), letterSpacing: wp(0.17), color: theme.dark2 },
  p: { lineHeight: nz(25), marginBottom: nz(14), color: theme.textGrey },
  ul: { marginTop: wp(12), marginBottom: nz(14) },
  li: { fontFamily: fonts.regular, lineHeight: nz(23) },
}));

const useStyles = createUseStyles(({ wp }) => ({
  article: {
    gap: wp(10),
    padding: wp(20),
    backgroundColor: theme.white,
    boxShadow: '0 1px 3px rgba(37, 48, 60, 0.2)',
  },
  picture: { width: '100%', height: wp(163), borderRadius: wp(8), overflow: 'hidden' },
  related: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: wp(12),
    padding: wp(20),
  },
  heading: { width: '100%' },
  card: {
    flexGrow: 1,
    width: wp(155),
    alignItems: 'center',
    gap: wp(6),
    paddingBottom: wp(12),
    overflow: 'hidden',
  },
  thumbnail: { width: '100%', height: wp(79) },
  cardTitle: { flexGrow: 1, paddingHorizontal: wp(8) },
}));

export default DetailNews;
