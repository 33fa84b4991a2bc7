import { type ReactNode, useDeferredValue, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop, type SymbolDetailParams, useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { tradeableSymbolSelector } from '@/store/selectors';
import { NavigationHeader } from '@/ui/page/NavigationHeader';
import { theme } from '@/ui/theme';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { PAGE_ELEMENT } from '@/ui/tours';
import { Chart, ChartPlaceholder } from '@/features/chart/shared/Chart';
import { RootToastTrade } from '@/features/chart/shared/RootToastTrade';
import { FavoriteButton } from '@/features/markets/shared/FavoriteButton';
import { SelectHeader } from '@/features/markets/shared/SelectHeader';
import { AdrInformationBottomSheet } from '@/features/markets/shared/AdrInformationBottomSheet';
import { useProduct } from '@/features/markets/shared/useProduct';
import { CalendarTab } from '@/features/signals/shared/CalendarTab';
import { AlertModal } from './AlertModal';
import { ProductInfoBottomSheet } from './help/ProductInfoBottomSheet';
import { SentimentInfoBottomSheet } from './help/SentimentInfoBottomSheet';
import { Overview } from './overview/Overview';
import { showMissedStep } from './overview/tour';
import { SentimentTab } from './sentiment/SentimentTab';
import { SignalTab } from './SignalTab';
import { SymbolNews } from './SymbolNews';
import { type TabKey, TABS } from './tabs';
import { useLeaveGuard } from './useLeaveGuard';
import { usePickedProduct } from './usePickedProduct';
import { useProductData } from './useProductData';
import { useTabs } from './useTabs';

/** The page of one product. It remounts for another product. */
const SymbolDetail = () => {
  const params = useParams<'symbolDetail'>();
  // A link in a notification opens the page without parameters.
  const symbolId = useAppSelector((state) => params.symbolId ?? tradeableSymbolSelector(state)[0]);
  usePickedProduct();
  // Right after the sign-in, a page can open before the catalogue has loaded.
  const product = useProduct(symbolId ?? '');
  return (
    <ProductPage
      key={symbolId}
      {...params}
      symbolId={symbolId}
      productId={params.productId ?? product?.product}
      productSymbol={params.productSymbol ?? product?.product_symbol}
    />
  );
};

const ProductPage = (params: SymbolDetailParams) => {
  const { symbolId = '' } = params;
  const data = useProductData(params);
  const { index, chartTask, onChoose, show, toChart } = useTabs(params);
  const isOverview = TABS[index]?.key === 'overview';
  useEffect(() => {
    if (isOverview) showMissedStep();
  }, [isOverview]);
  const { chart, mustShowAlert, guard, alert } = useLeaveGuard(index === 0);

  // Deferred: the chart's tools and sheets would delay the page's first frame.
  const isDrawn = useDeferredValue(true, false);
  // Deferred: unmounting the chart would delay the next tab's first frame.
  const wasChart = useDeferredValue(index === 0);

  const scenes: Record<TabKey, ReactNode> = {
    chart: !isDrawn ? (
      <ChartPlaceholder />
    ) : (
      <Chart
        {...chart}
        symbolId={symbolId}
        productId={params.productId}
        adrData={data.range.data}
        isChart={index === 0 || wasChart}
        task={chartTask}
      />
    ),
    overview: (
      <Overview params={params} data={data} toChart={toChart} toSentiment={() => show('sentiment')} />
    ),
    sentiment: <SentimentTab symbolId={symbolId} sentiment={data.sentiment} toChart={toChart} />,
    signal: <SignalTab params={params} toChart={toChart} />,
    news: <SymbolNews params={params} toChart={toChart} />,
    calendar: <CalendarTab symbol={params.productSymbol ?? ''} />,
  };
  return (
    <View style={styles.page}>
      <NavigationHeader
        backFunction={() => guard(() => pop())}
        renderSection={() => <SelectHeader symbolId={symbolId} eventPress={guard} />}
        renderRight={() => <FavoriteButton symbol={symbolId} color={theme.white} />}
      />
      <TopTabView
        scrollEnabled
        element={PAGE_ELEMENT.productTabs}
        availableRoutes={[...TABS]}
        renderScene={({ route }) => scenes[route.key]}
        initialIndex={index}
        controlIndex={index}
        indexChangeCallback={onChoose}
        disableSwipe={index === 0}
        containerStyle={mustShowAlert && styles.hidden}
      />
      <SentimentInfoBottomSheet />
      <ProductInfoBottomSheet />
      <AdrInformationBottomSheet range={data.range} />
      <AlertModal {...alert} />
      <RootToastTrade isRaised={mustShowAlert} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
});

export default SymbolDetail;
