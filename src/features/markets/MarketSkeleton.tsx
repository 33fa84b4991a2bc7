import { View } from 'react-native';
import { Card } from '@/ui/Card';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';

/** Rows that are loading, as many as a screen holds. */
export const MarketSkeleton = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer style={styles.list}>
      {Array.from({ length: 5 }, (_, index) => (
        <Card key={index} style={styles.card}>
          <View style={styles.line}>
            <LoadingPlaceholder style={[styles.block, styles.logo]} />
            <LoadingPlaceholder style={[styles.block, styles.title]} />
          </View>
          <View style={styles.line}>
            <LoadingPlaceholder loopingCounts={2} style={[styles.block, styles.price]} />
            <LoadingPlaceholder style={[styles.block, styles.end]} />
          </View>
        </Card>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  list: { gap: wp(8), paddingHorizontal: wp(20) },
  card: { gap: wp(8), paddingHorizontal: wp(12), paddingVertical: wp(10) },
  line: { flexDirection: 'row', gap: wp(10) },
  block: { height: nz(37), marginTop: 0, borderRadius: wp(6) },
  logo: { width: nz(50) },
  title: { width: wp(130) },
  price: { flex: 1 },
  end: { width: wp(60) },
}));
