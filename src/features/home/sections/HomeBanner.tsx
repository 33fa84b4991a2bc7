import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import type { BannerItem } from '@/model/content';
import { snapStyles } from '@/platform/input/desktop';
import { RemoteImage } from '@/platform/views/RemoteImage';
import { isBrokerUrl } from '@/platform/linking/webPages';
import { seal } from '@/pure/sealed';
import { trackMixpanelPage } from '@/services/analytics';
import { COMPETITION_PAGE, openCompetitionPage } from '@/services/links';
import { navigate } from '@/services/navigation';
import { getAccessTokenObj } from '@/services/session';
import { store } from '@/store';
import { accountIdSelector, userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const SLIDE_WIDTH = 340;
/** The carousel counts as stopped after this long without a scroll event. */
const REST_MS = 150;

const identify = async () => ({
  token: (await getAccessTokenObj())?.access_token ?? '',
  account: String(accountIdSelector(store.getState())),
  userId: String(userSelector(store.getState()).personal_info?.user_id),
});

const redirectLink = async ({ banner_title, link_url: url = '', extra_params }: BannerItem) => {
  trackMixpanelPage('Banner', { 'Banner Title': banner_title || '-' });
  if (url?.includes(COMPETITION_PAGE)) return openCompetitionPage();
  const header = extra_params && isBrokerUrl(url) ? seal(await identify()) : undefined;
  return navigate('Banner', { url, header });
};

/** Loops by laying out the slides three times, and returning to the middle set whenever it rests. */
const useLoop = (count: number) => {
  const { wp } = useSizes();
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [active, setActive] = useState(0);
  const start = count > 1 ? count : 0;
  const show = (position: number, animated = false) =>
    list.current?.scrollTo({ x: position * wp(SLIDE_WIDTH), animated });
  useEffect(() => () => clearTimeout(rest.current), []);

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const exact = nativeEvent.contentOffset.x / wp(SLIDE_WIDTH);
    const position = Math.max(0, Math.round(exact));
    const index = position % count;
    setActive(index);
    clearTimeout(rest.current);
    if (position !== start + index && Math.abs(exact - position) < 0.01)
      rest.current = setTimeout(() => show(start + index), REST_MS);
  };
  return {
    active,
    start,
    next: () => show(start + active + 1, true),
    listProps: { ref: list, onScroll, onContentSizeChange: () => show(start + active) },
  };
};

interface HomeBannerProps {
  items?: BannerItem[];
  rootStyle?: StyleProp<ViewStyle>;
}

/** The carousel of promotions. */
export const HomeBanner = ({ items, rootStyle }: HomeBannerProps) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const banners = Array.isArray(items) ? items : [];
  const { active, start, next, listProps } = useLoop(banners.length);
  const slides = start ? [...banners, ...banners, ...banners] : banners;
  return (
    <View style={[styles.section, rootStyle]}>
      <View style={styles.header}>
        <Label role="heading" bold size={14}>
          {translate('qiva-latest-promotion')}
        </Label>
        {banners.length > 0 && (
          // A mouse can't swipe.
          <Pressable
            role="button"
            aria-label="Promo berikutnya"
            disabled={!start}
            hitSlop={16}
            onPress={next}
            style={styles.dots}
          >
            {banners.map(({ id }, index) => (
              <View key={id} style={[styles.dot, index === active && styles.activeDot]} />
            ))}
          </Pressable>
        )}
      </View>
      {slides.length ? (
        <ScrollView
          {...listProps}
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={wp(SLIDE_WIDTH)}
          decelerationRate="fast"
          disableIntervalMomentum
          scrollEventThrottle={16}
          style={[styles.list, snapStyles.list]}
          contentContainerStyle={styles.slides}
        >
          {slides.map((item, position) => {
            const isCopy = position < start || position >= start + banners.length;
            return (
              <Pressable
                key={position}
                role={item.has_link ? 'button' : 'img'}
                aria-label={item.banner_title}
                aria-hidden={isCopy}
                tabIndex={isCopy || !item.has_link ? -1 : 0}
                disabled={!item.has_link}
                onPress={() => redirectLink(item)}
                style={[
                  styles.slide,
                  position % banners.length === active && styles.activeSlide,
                  snapStyles.item,
                ]}
              >
                <RemoteImage address={item.file_url} fit="cover" style={styles.picture} />
              </Pressable>
            );
          })}
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          {items?.length === 0 && <Label color="textGrey">Belum ada promo.</Label>}
        </View>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  section: { paddingTop: wp(12), paddingBottom: wp(20), backgroundColor: theme.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: wp(16),
    paddingHorizontal: wp(20),
  },
  dots: { flexDirection: 'row', gap: wp(5) },
  dot: { width: wp(8), height: wp(8), borderRadius: wp(10), backgroundColor: theme.grey1 },
  activeDot: { backgroundColor: theme.mainColor },
  /** With room for the focus mark. */
  list: { marginVertical: -wp(4) },
  slides: { paddingHorizontal: wp(10), paddingVertical: wp(4) },
  slide: { width: wp(SLIDE_WIDTH), height: wp(126), paddingHorizontal: wp(5) },
  activeSlide: { paddingHorizontal: wp(10) },
  picture: { flex: 1, overflow: 'hidden', borderRadius: wp(8), backgroundColor: theme.lightGrey1 },
  empty: { height: wp(126), alignItems: 'center', justifyContent: 'center' },
}));
