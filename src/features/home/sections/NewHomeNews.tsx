import { View } from 'react-native';
import { Path, Svg } from '@/platform/views/Svg';
import type { Id } from '@/model/api';
import { useToday } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { translate } from '@/texts';
import { updatedAtParser } from '@/texts/updatedAt';
import { TextButton } from '@/ui/buttons/TextButton';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The breaking-news card. */
export const NewHomeNews = ({ news }: { news?: { id?: Id; title: string; published_date: string } }) => {
  const styles = useStyles();
  const today = useToday();
  if (!news?.id) return null;
  const read = () => navigate('NewsDetail', { breaking: 'breaking-news', id_news: news.id });
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.badge}>
          <Svg
            viewBox="0 0 140 30"
            width="100%"
            height="100%"
            preserveAspectRatio="none"
            style={styles.shape}
          >
            <Path d="M0 0h140l-14 26a8 8 0 0 1-7 4H0z" fill={theme.red1} />
          </Svg>
          <Label role="heading" bold size={11} color="white" tight style={styles.badgeText}>
            {translate('breaking-news')}
          </Label>
        </View>
        <Label size={10} color="textGrey">
          {updatedAtParser(news.published_date, today)}
        </Label>
      </View>
      <View style={styles.body}>
        <Label medium size={13} color="dark1">
          {news.title}
        </Label>
        <TextButton label={translate('readMore')} onPress={read} />
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: {
    overflow: 'hidden',
    marginTop: wp(10),
    marginHorizontal: wp(20),
    borderRadius: wp(10),
    backgroundColor: theme.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: wp(16),
  },
  badge: { width: wp(140), height: wp(30), justifyContent: 'center' },
  shape: { position: 'absolute' },
  badgeText: { marginLeft: wp(16) },
  body: { alignItems: 'flex-start', gap: wp(4), paddingHorizontal: wp(16), paddingVertical: wp(10) },
}));
