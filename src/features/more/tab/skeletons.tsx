import { View } from 'react-native';
import { useSizes } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';

const Bar = ({ width, height }: { width: number; height: number }) => {
  const { wp } = useSizes();
  return <LoadingPlaceholder style={{ width: wp(width), height: wp(height) }} />;
};

const SLOW = { duration: 1500, delay: 500 };

export const BalanceSkeleton = () => (
  <LoadingPlaceholderContainer {...SLOW}>
    <Bar width={75} height={14} />
  </LoadingPlaceholderContainer>
);

export const ButtonSkeleton = () => (
  <LoadingPlaceholderContainer {...SLOW}>
    <LoadingPlaceholder style={useStyles().button} />
  </LoadingPlaceholderContainer>
);

export const AccountSummarySkeleton = () => {
  const styles = useStyles();
  return (
    <View {...useLayoutElement(PAGE_ELEMENT.accountSummary)} style={styles.section}>
      <LoadingPlaceholderContainer {...SLOW}>
        <Bar width={125} height={20} />
        <View style={styles.cells}>
          {Array.from({ length: 6 }, (_, index) => (
            <View key={index} style={styles.cell}>
              <Bar width={50} height={10} />
              <Bar width={70} height={14} />
            </View>
          ))}
        </View>
      </LoadingPlaceholderContainer>
    </View>
  );
};

export const SubstatusEkycLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer style={styles.section}>
      <View style={styles.ends}>
        <Bar width={80} height={15} />
        <Bar width={100} height={15} />
      </View>
      <Bar width={250} height={10} />
      <Bar width={180} height={10} />
      <Bar width={320} height={40} />
    </LoadingPlaceholderContainer>
  );
};

export const MoreRewardsLoading = () => {
  const styles = useStyles();
  return (
    <View {...useLayoutElement(PAGE_ELEMENT.accountBenefit)} style={styles.section}>
      <LoadingPlaceholderContainer>
        <Bar width={135} height={20} />
        <View style={styles.row}>
          <Bar width={24} height={24} />
          <View style={styles.texts}>
            <Bar width={100} height={11} />
            <Bar width={55} height={11} />
          </View>
          <Bar width={24} height={24} />
        </View>
      </LoadingPlaceholderContainer>
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  section: {
    marginTop: wp(10),
    paddingVertical: wp(12),
    paddingHorizontal: wp(20),
    backgroundColor: theme.white,
  },
  button: { width: '100%', height: nz(44), marginTop: 0, borderRadius: wp(8) },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33%', marginTop: wp(10) },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { flexDirection: 'row', gap: wp(12), marginVertical: wp(10) },
  texts: { flex: 1 },
}));
