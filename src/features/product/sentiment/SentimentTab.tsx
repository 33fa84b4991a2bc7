import { useState } from 'react';
import { RefreshControl, View } from 'react-native';
import type { ChartTask } from '@/features/chart/shared/chartTask';
import { parseDate, SECONDS } from '@/pure/dates';
import { cacheBuster } from '@/pure/ids';
import { useInterval, useRetry } from '@/services/hooks';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { Section } from '@/ui/page/Section';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { SignalProductLoading } from '../skeletons';
import type { ProductData } from '../useProductData';
import { explainAnalysis, explainFigures } from './explain';
import { Gauge } from './Gauge';
import type { SentimentData } from './readSentiment';

const RELOAD_INTERVAL_MS = 17 * 60_000;

interface SentimentTabProps {
  symbolId: string;
  sentiment: ProductData['sentiment'];
  toChart: (task: ChartTask) => void;
}

/** The product's news sentiment: the score, its confidence and its history. */
export const SentimentTab = ({
  symbolId,
  sentiment: { state, data, refusal, reload },
  toChart,
}: SentimentTabProps) => {
  useInterval(reload, RELOAD_INTERVAL_MS);
  const isWaiting = useRetry({ state: data ? 'ready' : state, refusal, reload });
  if (state === 'loading' || isWaiting)
    return (
      <Page wide>
        <SignalProductLoading />
      </Page>
    );
  return (
    <Page
      wide
      bar={<Button label={translate('TradeNow')} onPress={() => toChart({ kind: 'manual_order' })} />}
      refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
    >
      {data ? <Analysis symbolId={symbolId} {...data} /> : <LoadFailed onRetry={reload} />}
    </Page>
  );
};

const Analysis = ({
  symbolId,
  sentimentScore,
  sentimentConfidence,
  image_chart,
}: SentimentData & { symbolId: string }) => {
  const styles = useStyles();
  const [stamp] = useState(() => cacheBuster());
  const explain = () => explainFigures(symbolId);
  const updated = parseDate(sentimentScore?.created_date ?? '', SECONDS);
  const unknown = <Label color="textGrey">Belum ada data untuk produk ini.</Label>;
  return (
    <View style={styles.sections}>
      {updated.isValid() && (
        <Label center size={10} color="textGrey">
          {`Diperbarui pada: ${updated.format('DD MMMM YYYY, HH:mm:ss')} WIB`}
        </Label>
      )}
      <Label size={10} style={styles.disclaimer}>
        Sentiment analysis hanya untuk referensi saja dan bukan sebagai rekomendasi trading. Semua transaksi
        menjadi tanggung jawab nasabah sepenuhnya.
      </Label>
      <Pressable role="button" onPress={() => explainAnalysis(symbolId)} style={styles.note}>
        <View style={styles.noteTexts}>
          <Label bold size={14}>
            Sentiment Analysis
          </Label>
          <Label size={11} color="textGrey">
            Trading tool ini memberikan analisis tren pergerakan harga instrumen keuangan berdasarkan sentimen
            pemberitaan dari pasar global.
          </Label>
        </View>
        <Icon name="chevron-right" color={theme.mainColor} />
      </Pressable>
      <Section title="Sentiment Score" onHelp={explain}>
        {sentimentScore ? <Gauge kind="score" value={sentimentScore.score} /> : unknown}
      </Section>
      <Section title="Confidence Index" onHelp={explain}>
        {sentimentConfidence ? <Gauge kind="confidence" value={sentimentConfidence.type} /> : unknown}
      </Section>
      <Section title="Sentiment History" onHelp={explain}>
        {!!image_chart && <SvgImage fullUri={image_chart + stamp} {...styles.history} />}
      </Section>
      <Label center size={11} color="textGrey">
        {'Sumber '}
        <Label bold size={11}>
          Trading Central
        </Label>
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  sections: { gap: wp(10), paddingTop: wp(10) },
  disclaimer: {
    marginHorizontal: wp(20),
    padding: wp(10),
    borderRadius: wp(8),
    backgroundColor: theme.bgGray,
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingLeft: wp(20),
    // The chevron has a margin of its own.
    paddingRight: wp(13),
    paddingVertical: wp(12),
    backgroundColor: theme.white,
  },
  noteTexts: { flex: 1, gap: wp(4) },
  history: { width: wp(320), height: wp(180) },
}));
