import { View } from 'react-native';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/LoadingPlaceholder';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** Rows that are loading, as many as a screen holds. */
export const MarketSkeleton = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer style={styles.list}>
      {Array.from({ length: 5 }, (_, index) => (
        <View key={index} style={styles.card}>
          <LoadingPlaceholder style={styles.title} />
          <LoadingPlaceholder style={styles.figures} />
        </View>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(() => ({
  list: { gap: wp(10), paddingHorizontal: wp(20) },
  card: { gap: wp(10), padding: wp(12), borderRadius: wp(8), backgroundColor: theme.white },
  title: { height: wp(32), marginTop: 0, borderRadius: wp(6) },
  figures: { width: '100%', height: wp(32), marginTop: 0, borderRadius: wp(6) },
}));
