import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DAY, dateText } from '@/pure/dates';
import { wrapPreview } from '@/pure/texts';
import { useToday } from '@/services/hooks';
import { translate } from '@/texts';
import { Card } from '@/ui/Card';
import { Html } from '@/ui/html/Html';
import type { HtmlStyles } from '@/ui/html/styles';
import { DatedRow } from '@/ui/lists/DatedRow';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';

interface NewsRowProps {
  /** Begins with "YYYY-MM-DD HH:mm". */
  date?: string;
  title?: string;
  /** Above the title. */
  badge?: ReactNode;
  /** The preview. */
  children: ReactNode;
  onPress: () => void;
}

const TITLE_LIMIT = 60;
/** The HTML renderer cuts a preview off after this many lines. */
const MAX_LINES = 4;

/** An article on the timeline of a news list. */
export const NewsRow = ({ date = '', title, badge, children, onPress }: NewsRowProps) => {
  const styles = useStyles();
  const isToday = dateText(date, DAY) === useToday();
  const headline = title ?? '';
  return (
    <DatedRow period={date} day={isToday ? 'Today' : undefined} lineColor="mainColor">
      <Pressable role="button" aria-label={headline} testID="news" onPress={onPress}>
        <Card style={styles.card}>
          {badge}
          <Label bold color="dark1">
            {headline.length < TITLE_LIMIT ? headline : `${headline.slice(0, TITLE_LIMIT)}...`}
          </Label>
          {children}
          <Label medium size={11} color="mainColor">
            {translate('readMore')}
          </Label>
        </Card>
      </Pressable>
    </DatedRow>
  );
};

interface NewsPreviewProps {
  html: string;
  styles: HtmlStyles;
}

/** In a browser the HTML renderer loads after the rows. The height is reserved, so that no row moves. */
export const NewsPreview = ({ html, styles }: NewsPreviewProps) => {
  const { nz, wp } = useSizes();
  // Counts too few lines rather than too many, which would leave a gap under a short preview.
  const perLine = wp(226) / (nz(10) * 0.7);
  const lines = Math.min(MAX_LINES, Math.floor(html.replace(/<[^>]*>/g, '').length / perLine));
  return (
    <View style={{ minHeight: lines * nz(17) }}>
      <Html source={wrapPreview(html)} styles={styles} />
    </View>
  );
};

export const NewsLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      {[0, 1, 2, 3].map((row) => (
        <View key={row} style={styles.skeletonRow}>
          <View style={styles.skeletonDate}>
            <LoadingPlaceholder loopingCounts={2} style={styles.bar} />
          </View>
          <Card style={[styles.card, styles.skeletonCard]}>
            <LoadingPlaceholder loopingCounts={2} style={[styles.bar, styles.titleBar]} />
            <LoadingPlaceholder
              loopingCounts={3}
              style={styles.bar}
              styleLoop={[null, null, styles.lastBar]}
            />
          </Card>
        </View>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { width: '100%', gap: wp(6), padding: wp(12) },
  skeletonRow: { flexDirection: 'row', gap: wp(4), paddingBottom: wp(12) },
  skeletonDate: { width: wp(64), paddingHorizontal: wp(10) },
  skeletonCard: { flex: 1, width: 'auto' },
  bar: { width: '100%', height: wp(10) },
  titleBar: { height: wp(14) },
  lastBar: { width: '60%' },
}));
