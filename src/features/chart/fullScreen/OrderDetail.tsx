import { View } from 'react-native';
import { CHART_LIBRARY_URL } from '@/config/settings';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { WebPage } from '@/ui/page/WebPage';

/** The web page about the charting library. */
export default function OrderDetail() {
  const styles = useStyles();
  return (
    <Page wide>
      <View style={styles.box}>
        <WebPage address={CHART_LIBRARY_URL} title="Pustaka grafik" />
      </View>
    </Page>
  );
}

// Only the notice that the page failed to load makes the box higher.
const useStyles = createUseStyles(({ hp }) => ({ box: { minHeight: hp(155) } }));
