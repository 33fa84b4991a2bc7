import { View } from 'react-native';
import { trackMixpanelPage } from '@/services/analytics';
import { store } from '@/store';
import { setSentimenBottomSheet } from '@/store/general';
import { productFinder } from '@/store/products';
import { Label } from '@/ui/Label';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { Section } from '@/ui/Section';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import type { ProductData } from '../useProductData';
import { SentimentScoreGauge } from './SentimentScoreGauge';
import { SignalProductLoading } from '../skeletons';

interface SentimentSummaryProps {
  symbolId: string;
  sentiment: ProductData['sentiment'];
  toSentiment: () => void;
}

/** What the news say of the product, in one figure. Nothing when they say nothing. */
export const SentimentSummary = ({ symbolId, sentiment, toSentiment }: SentimentSummaryProps) => {
  const styles = useStyles();
  const { state, data, reload } = sentiment;
  const score = data?.sentimentScore?.score;
  if (state === 'loading' && !data) return <SignalProductLoading isOnce />;
  if (state === 'ready' && score === undefined) return null;

  const track = (page: string) => {
    const product = productFinder(symbolId);
    trackMixpanelPage(page, { 'Product Category': product?.type, 'Product Name': product?.product });
  };
  const explain = () => {
    track('Product Detail Overview Sentiment Sentiment Description');
    store.dispatch(setSentimenBottomSheet({ visible: true }));
  };
  const showAll = () => {
    toSentiment();
    track('Product Detail Overview Sentiment');
  };
  return (
    <Section title="Sentiment Score" onHelp={explain}>
      {score === undefined ? (
        <NotLoaded onRetry={reload} />
      ) : (
        <>
          <SentimentScoreGauge key={score} score={score} />
          <View style={styles.foot}>
            <View>
              <Label size={10} color="textGrey">
                Sumber
              </Label>
              <Label medium>Trading Central</Label>
            </View>
            <TextButton label="Lihat Detail" onPress={showAll} />
          </View>
        </>
      )}
    </Section>
  );
};

const useStyles = createUseStyles(() => ({
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: wp(8) },
}));
