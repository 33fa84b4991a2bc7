import { View } from 'react-native';
import { useSizes } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const GAP = 12;

interface RowsProps {
  count: number;
  /** Of one row, in design units. */
  height: number;
}

/** A skeleton exactly as high as the rows that it stands for. */
export const RowsLoading = ({ count, height }: RowsProps) => {
  const { wp } = useSizes();
  return (
    <LoadingPlaceholderContainer>
      <LoadingPlaceholder
        loopingCounts={count}
        style={{ width: '100%', height: wp(height) - wp(GAP), marginTop: wp(GAP) }}
      />
    </LoadingPlaceholderContainer>
  );
};

/** The skeleton without its animation, with the notice in the middle row. What lies below doesn't move. */
export const RowsNotLoaded = ({ count, height, onRetry }: RowsProps & { onRetry: () => void }) => {
  const styles = useStyles();
  const { wp } = useSizes();
  return Array.from({ length: count }, (_, row) => (
    <View key={row} style={[styles.row, { minHeight: wp(height) - wp(GAP) }]}>
      {row === Math.floor(count / 2) && <NotLoaded onRetry={onRetry} />}
    </View>
  ));
};

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    justifyContent: 'center',
    marginTop: wp(GAP),
    paddingHorizontal: wp(16),
    borderRadius: wp(10),
    backgroundColor: theme.lightGrey1,
  },
}));
