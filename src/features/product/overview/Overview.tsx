import { useState } from 'react';
import { View } from 'react-native';
import type { ApiReply } from '@/model/api';
import type { PriceTick } from '@/model/market';
import { getGatewayForwarder } from '@/services/gateway';
import { useLoad } from '@/services/hooks';
import { getQuote } from '@/services/live';
import type { SymbolDetailParams } from '@/services/navigation';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Deferred } from '@/ui/Deferred';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import type { ChartTask } from '@/features/chart/shared/chartTask';
import { InfoProductLoading } from '../skeletons';
import type { ProductData } from '../useProductData';
import { useGatewayPayload } from '../useGatewayPayload';
import { LatestSignal } from './LatestSignal';
import { OpenPositionRatio } from './OpenPositionRatio';
import { OpenTrades } from './OpenTrades';
import { ProductDetailSection } from './ProductDetailSection';
import { ProductStatus } from './ProductStatus';
import { SentimentSummary } from './SentimentSummary';

interface OverviewProps {
  params: SymbolDetailParams;
  data: ProductData;
  toChart: (task: ChartTask) => void;
  toSentiment: () => void;
}

export const Overview = ({ params, data, toChart, toSentiment }: OverviewProps) => {
  const styles = useStyles();
  const { symbolId = '' } = params;
  // Live quotes start a second later. Until then the last known quote shows, or one is read for the start.
  const [hasQuote] = useState(() => getQuote(symbolId) !== undefined);
  const payload = useGatewayPayload({ mode: 'price', symbol: symbolId });
  const first = useLoad(readPrice, hasQuote ? null : payload);

  const trade = <Button label={translate('TradeNow')} onPress={() => toChart({ kind: 'manual_order' })} />;
  return (
    <Page wide bar={trade}>
      {first.state === 'loading' ? (
        <InfoProductLoading />
      ) : (
        <View style={styles.sections}>
          <ProductStatus symbolId={symbolId} firstQuote={first.data?.[0]} adrData={data.range.data} />
          <LatestSignal params={params} signals={data.signals} toChart={toChart} />
          <Deferred>
            <SentimentSummary symbolId={symbolId} sentiment={data.sentiment} toSentiment={toSentiment} />
            {data.ratio && <OpenPositionRatio {...data.ratio} />}
            <OpenTrades symbolId={symbolId} onEdit={(order) => toChart({ kind: 'edit_order', order })} />
            <ProductDetailSection symbolId={symbolId} />
          </Deferred>
        </View>
      )}
    </Page>
  );
};

const readPrice = (payload: { mode: string; symbol: string }) =>
  getGatewayForwarder<ApiReply<PriceTick[]>>(payload);

const useStyles = createUseStyles(({ wp }) => ({ sections: { gap: wp(10) } }));
