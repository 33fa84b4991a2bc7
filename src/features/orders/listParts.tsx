import { View } from 'react-native';
import { Card } from '@/ui/Card';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';

/** In place of the cards while a list loads. */
export const OrdersLoading = () => {
  const styles = useStyles();
  const { card } = useListStyles();
  return (
    <LoadingPlaceholderContainer>
      {[0, 1, 2].map((row) => (
        <Card key={row} style={[card, styles.row]}>
          <LoadingPlaceholder style={styles.logo} />
          <View>
            <LoadingPlaceholder loopingCounts={2} style={styles.bar} styleLoop={[styles.shortBar]} />
          </View>
        </Card>
      ))}
    </LoadingPlaceholderContainer>
  );
};

/** The margins that the three lists share. */
export const useListStyles = createUseStyles(({ wp }) => ({
  content: { padding: wp(10) },
  card: { width: '100%', marginBottom: wp(10) },
  /** Right below the balance, so that the button of the empty state shows on a small phone. */
  empty: { paddingTop: 0, gap: wp(4) },
}));

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(20), padding: wp(20) },
  logo: { width: wp(40), height: wp(40), marginTop: 0, borderRadius: wp(20) },
  bar: { width: wp(140), height: wp(11), marginTop: wp(4), marginBottom: wp(4) },
  shortBar: { width: wp(70) },
}));
