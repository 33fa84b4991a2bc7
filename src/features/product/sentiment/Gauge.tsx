import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SENTIMENT_URL_PRODUCT } from '@/config/settings';
import type { Id } from '@/model/api';
import { platformName } from '@/platform/device';
import { WebFrame } from '@/platform/views/WebFrame';
import { cacheBuster } from '@/pure/ids';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { GaugeLoading } from '../skeletons';

const GAUGES = {
  score: { title: 'Sentiment Score', path: '/index.php?score=' },
  confidence: { title: 'Confidence Index', path: '/confidential.php?type=' },
};

const gaugeAddress = ({ kind, value }: GaugeProps) =>
  `${SENTIMENT_URL_PRODUCT}${GAUGES[kind].path}${encodeURIComponent(value)}&source=${platformName}${cacheBuster()}`;

interface GaugeProps {
  kind: keyof typeof GAUGES;
  value: Id;
}

/** A dial, cropped from its hosted page. It keeps its first value: a new one needs a new key. */
export const Gauge = (gauge: GaugeProps) => {
  const styles = useStyles();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [address, setAddress] = useState(() => gaugeAddress(gauge));
  const retry = () => {
    setAddress(gaugeAddress(gauge));
    setState('loading');
  };
  if (state === 'failed') return <NotLoaded onRetry={retry} />;
  return (
    <View style={styles.window}>
      <View style={styles.page}>
        <WebFrame
          isPrivate
          isFixed
          title={GAUGES[gauge.kind].title}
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

const useStyles = createUseStyles(({ wp }) => ({
  /** To the screen's edge, beyond the section's margin. */
  window: { height: wp(90), marginRight: -wp(20), overflow: 'hidden' },
  page: { position: 'absolute', top: -wp(253), left: -wp(5), width: wp(430), height: wp(365) },
  loading: { paddingRight: wp(20), backgroundColor: theme.white },
}));
