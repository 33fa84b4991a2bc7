import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const NIGHT_SHIMMER = [theme.dark1, theme.greyContainer, theme.dark1] as const;

/** The skeleton of a chart. It fills its parent. */
export const ChartScreenLoading = ({ isDark }: { isDark?: boolean }) => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer
      colorLinearGradient={isDark ? NIGHT_SHIMMER : undefined}
      style={[styles.card, isDark && styles.darkCard]}
    >
      <LoadingPlaceholder
        loopingCounts={3}
        style={[styles.block, isDark && styles.darkBlock]}
        styleLoop={[styles.chart, styles.tools, styles.bar]}
      />
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { flex: 1, padding: wp(10), paddingTop: wp(4), backgroundColor: theme.white },
  darkCard: { backgroundColor: theme.nightSheet },
  block: { width: '100%' },
  darkBlock: { backgroundColor: theme.dark1 },
  chart: { flex: 1 },
  tools: { height: wp(32) },
  bar: { height: wp(45) },
}));
