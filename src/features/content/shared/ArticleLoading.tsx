import { useSizes } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The skeleton of a page that is a picture, a title and a text. */
export const ArticleLoading = ({ pictureHeight = 163 }: { pictureHeight?: number }) => {
  const styles = useStyles();
  const { wp } = useSizes();
  return (
    <LoadingPlaceholderContainer style={styles.page}>
      <LoadingPlaceholder style={[styles.wide, { height: wp(pictureHeight) }]} />
      <LoadingPlaceholder loopingCounts={2} style={styles.wide} styleLoop={[null, styles.short]} />
      <LoadingPlaceholder loopingCounts={5} style={[styles.wide, styles.line]} styleLoop={[styles.short]} />
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { gap: wp(6), padding: wp(20), backgroundColor: theme.white },
  wide: { width: '100%' },
  short: { width: '50%' },
  line: { height: wp(10) },
}));
