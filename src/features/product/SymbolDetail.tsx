import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SymbolDetailParams, useParams } from '@/services/navigation';
import { NavigationHeader } from '@/ui/NavigationHeader';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { theme } from '@/ui/theme';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { FavoriteButton } from '@/features/markets/shared/FavoriteButton';
import { SelectHeader } from '@/features/markets/shared/SelectHeader';
import { AdrInformationBottomSheet } from '@/features/markets/shared/AdrInformationBottomSheet';
import { CalendarTab } from '@/features/signals/shared/calendar/CalendarTab';
import { ProductInfoBottomSheet } from './help/ProductInfoBottomSheet';
import { SentimentInfoBottomSheet } from './help/SentimentInfoBottomSheet';
import { Overview } from './overview/Overview';
import { SentimentTab } from './sentiment/SentimentTab';
import { SignalTab } from './SignalTab';
import { type TabKey, TABS } from './tabs';
import { usePickedProduct } from './usePickedProduct';
import { useProductData } from './useProductData';
import { useTabs } from './useTabs';

/** The page of one product. It remounts for another product. */
const SymbolDetail = () => {
  const params = useParams<'symbolDetail'>();
  usePickedProduct();
  return <ProductPage key={params.symbolId} {...params} />;
};

const ProductPage = (params: SymbolDetailParams) => {
  const { symbolId = '' } = params;
  const data = useProductData(params);
  const { index, onChoose, show, toChart } = useTabs(params);

  const scenes: Partial<Record<TabKey, ReactNode>> = {
    overview: (
      <Overview params={params} data={data} toChart={toChart} toSentiment={() => show('sentiment')} />
    ),
    sentiment: <SentimentTab symbolId={symbolId} sentiment={data.sentiment} toChart={toChart} />,
    signal: <SignalTab params={params} toChart={toChart} />,
    calendar: <CalendarTab symbol={params.productSymbol ?? ''} />,
  };
  return (
    <View style={styles.page}>
      <NavigationHeader
        renderSection={() => <SelectHeader symbolId={symbolId} />}
        renderRight={() => <FavoriteButton symbol={symbolId} color={theme.white} />}
      />
      <TopTabView
        scrollEnabled
        availableRoutes={[...TABS]}
        renderScene={({ route }) => scenes[route.key] ?? <NotBuilt title={route.title} />}
        initialIndex={index}
        controlIndex={index}
        indexChangeCallback={onChoose}
        disableSwipe={index === 0}
      />
      <SentimentInfoBottomSheet />
      <ProductInfoBottomSheet />
      <AdrInformationBottomSheet range={data.range} />
    </View>
  );
};

/** The place of a tab that is still to come. */
const NotBuilt = ({ title }: { title: string }) => (
  <NoResultContent title={title} subTitle="Bagian ini sedang kami siapkan." rootStyle={styles.notBuilt} />
);

const styles = StyleSheet.create({ page: { flex: 1 }, notBuilt: { flex: 1, justifyContent: 'center' } });

export default SymbolDetail;
