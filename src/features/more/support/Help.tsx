import { View } from 'react-native';
import { SUPPORT_SITE_NAME, URL_SUPPORT } from '@/config/settings';
import { useParams } from '@/services/navigation';
import { useSizes } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { WebPage } from '@/ui/page/WebPage';

const HOME = `${URL_SUPPORT}?source=mobile&name=${SUPPORT_SITE_NAME}`;

const Help = () => {
  const address = useParams<'Help'>().link || HOME;
  return (
    <WebPage key={address} address={address} title="Support Center" skeleton={<SupportCenterLoading />} />
  );
};

const BARS = [
  [250, 14],
  [75, 14],
  [175, 14],
  [275, 20],
  [200, 20],
] as const;

const SupportCenterLoading = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  return (
    <LoadingPlaceholderContainer style={styles.skeleton}>
      {BARS.map(([width, height]) => (
        <LoadingPlaceholder key={width} style={[styles.bar, { width: wp(width), height: wp(height) }]} />
      ))}
      <View style={styles.topics}>
        <LoadingPlaceholder loopingCounts={10} style={styles.topic} />
      </View>
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  skeleton: { flex: 1, overflow: 'hidden', paddingHorizontal: wp(40), backgroundColor: theme.white },
  bar: { alignSelf: 'center', marginTop: wp(18) },
  topics: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  topic: { width: wp(125), height: wp(60), marginTop: wp(16) },
}));

export default Help;
