import { View } from 'react-native';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';

/** The skeleton of a time line of signals. */
export const AllSignalLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      {[0, 1, 2, 3, 4].map((row) => (
        <View key={row} style={styles.row}>
          <View style={styles.date}>
            <LoadingPlaceholder loopingCounts={2} style={styles.bar} />
          </View>
          <LoadingPlaceholder style={styles.card} />
        </View>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', gap: wp(4), paddingBottom: wp(12) },
  date: { width: wp(64) },
  bar: { alignSelf: 'center', width: wp(48), height: wp(10) },
  card: { flex: 1, height: wp(146), marginTop: 0 },
}));
