import { View } from 'react-native';
import { CHART_LIBRARY_URL } from '@/config/settings';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { WebPage } from '@/ui/page/WebPage';

/** The start page of the charting library's host. */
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

// It grows only for the notice of a page that failed.
const useStyles = createUseStyles(({ hp }) => ({ box: { minHeight: hp(155) } }));
