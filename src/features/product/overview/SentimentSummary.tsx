import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { Section } from '@/ui/page/Section';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import type { ProductData } from '../useProductData';
import { explainFigures, trackSentiment } from '../sentiment/explain';
import { Gauge } from '../sentiment/Gauge';
import { SignalProductLoading } from '../skeletons';

interface SentimentSummaryProps {
  symbolId: string;
  sentiment: ProductData['sentiment'];
  toSentiment: () => void;
}

/** The product's news sentiment as one score. Renders nothing without one. */
export const SentimentSummary = ({ symbolId, sentiment, toSentiment }: SentimentSummaryProps) => {
  const styles = useStyles();
  const { state, data, reload } = sentiment;
  const score = data?.sentimentScore?.score;
  if (state === 'loading' && !data) return <SignalProductLoading isOnce />;
  if (state === 'ready' && score === undefined) return null;

  const showAll = () => {
    toSentiment();
    trackSentiment('Product Detail Overview Sentiment', symbolId);
  };
  return (
    <Section title="Sentiment Score" onHelp={() => explainFigures(symbolId)}>
      {score === undefined ? (
        <NotLoaded onRetry={reload} />
      ) : (
        <>
          <Gauge key={score} kind="score" value={score} />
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

const useStyles = createUseStyles(({ wp }) => ({
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: wp(8) },
}));
