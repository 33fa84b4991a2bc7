import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SENTIMENT_URL_PRODUCT } from '@/config/settings';
import type { Id } from '@/model/api';
import { platformName } from '@/platform/device';
import { WebFrame } from '@/platform/views/WebFrame';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { GaugeLoading } from '../skeletons';

/** The time busts the cache; the page expects it behind a second question mark. */
export const gaugeAddress = (score: Id, now = new Date()) =>
  `${SENTIMENT_URL_PRODUCT}/index.php?score=${encodeURIComponent(score)}&source=${platformName}?time=${now.getDate()}${now.getTime()}`;

/** The dial of a score, cut out of the page that draws it. Give it the score as its key. */
export const SentimentScoreGauge = ({ score }: { score: Id }) => {
  const styles = useStyles();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [address, setAddress] = useState(() => gaugeAddress(score));
  const retry = () => {
    setAddress(gaugeAddress(score));
    setState('loading');
  };
  if (state === 'failed') return <NotLoaded onRetry={retry} />;
  return (
    <View style={styles.window}>
      <View style={styles.page}>
        <WebFrame
          isPrivate
          isFixed
          title="Sentiment Score"
          address={address}
          onLoad={() => setState((now) => (now === 'failed' ? now : 'ready'))}
          onFailure={() => setState('failed')}
        />
      </View>
      {state === 'loading' && (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          <GaugeLoading />
        </View>
      )}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  /** To the screen's edge, beyond the section's margin. */
  window: { height: wp(90), marginRight: -wp(20), overflow: 'hidden' },
  page: { position: 'absolute', top: -wp(253), left: -wp(5), width: wp(430), height: wp(365) },
  loading: { paddingRight: wp(20), backgroundColor: theme.white },
}));
