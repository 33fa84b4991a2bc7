import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { View } from 'react-native';
import type { TradeableItem } from '@/model/market';
import { trackScreenView } from '@/services/analytics';
import { useDidUpdateEffect, useOnFocus, useTimeout } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { useQuoteFeed } from '@/services/live';
import { tracks } from '@/services/navigation/tracks';
import { store, useAppSelector } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { favoriteSymbolsSelector, tradeableDataSelector } from '@/store/selectors';
import { List } from '@/ui/lists/List';
import { MoveGuard } from '@/ui/TapGuard';
import { hasDoneTutorial } from '@/ui/tours';
import { FAVORITES, FOREX, productsOf } from './categories';
import { CategoryChips } from './CategoryChips';
import { EmptyCategory } from './EmptyCategory';
import { MarketHeader } from './MarketHeader';
import { MarketItem } from './MarketItem';
import { reportCategory, useCategory } from './useCategory';

/**
 * Lists up to this length, as favourites often are, are rendered as the list's empty component. That appears
 * in the first pass, while the list measures its own rows over several.
 */
const SHORT_LIST = 5;

/** The Market tab: what the active account may trade, with live prices. */
const Product = () => {
  const items = useAppSelector(tradeableDataSelector);
  const favorites = useAppSelector(favoriteSymbolsSelector);
  const { category, show, choose } = useCategory();
  const list = useRef<FlashListRef<TradeableItem>>(null);

  useMarketTour();
  useOnFocus(() => {
    reportCategory(FAVORITES);
    trackScreenView(tracks.market);
  });
  useQuoteFeed(items.map(({ symbol }) => symbol));
  useDidUpdateEffect(() => list.current?.scrollToOffset({ offset: 0 }), [category]);

  const products = productsOf(category, items, favorites);
  const isShort = products.length <= SHORT_LIST;
  return (
    <>
      <List
        ref={list}
        data={isShort ? [] : products}
        keyExtractor={({ symbol }) => symbol}
        renderItem={({ item }) => <MarketItem item={item} />}
        maintainVisibleContentPosition={{ disabled: true }}
        ListHeaderComponent={
          <>
            <View>
              <MarketHeader />
              {/* A change to a shorter list can move the search under the finger. */}
              <MoveGuard value={category} />
            </View>
            <CategoryChips current={category} onChoose={choose} />
          </>
        }
        ListEmptyComponent={
          products.length > 0 ? (
            <>
              {products.map((item) => (
                <MarketItem key={item.symbol} item={item} />
              ))}
            </>
          ) : (
            <EmptyCategory
              key={category.id}
              category={category}
              hasProducts={items.length > 0}
              onAdd={() => show(FOREX)}
            />
          )
        }
      />
      {/* The next favourite takes the place of one that is removed. */}
      {category === FAVORITES && <MoveGuard value={favorites.length} />}
    </>
  );
};

/** The tour points at parts of the page, which need this time to be laid out. */
const TOUR_DELAY_MS = 1000;

const startTour = () => {
  if (!hasDoneTutorial('MARKET_TOUR')) store.dispatch(openTutorialScreen('MARKET_TOUR'));
};

const useMarketTour = () => {
  const page = usePage();
  useTimeout(() => isInFront(page) && startTour(), TOUR_DELAY_MS, page);
  useOnFocus((isReturn) => isReturn && startTour());
};

export default Product;
