import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ContentCard } from '@/model/messages';
import { logContentCard, trackMixpanelButton } from '@/services/analytics';
import { useInterval, useOnFocus } from '@/services/hooks';
import { appLinkRedirect } from '@/services/links';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { Pressable } from '@/ui/Pressable';
import { Section } from '@/ui/page/Section';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const SHOWN = 4;

export const ProtipCarousel = ({
  data,
  rootStyle,
}: {
  data?: ContentCard[];
  rootStyle?: StyleProp<ViewStyle>;
}) => {
  const styles = useStyles();
  const [isOpening, setOpening] = useState(false);
  useOnFocus(() => setOpening(false));
  // A link that opens no page must not leave the tips disabled.
  useInterval(() => setOpening(false), isOpening ? 2000 : null);
  if (!data?.length) return null;

  const open = ({ id, title, url, extras }: ContentCard) => {
    trackMixpanelButton(
      { buttonPageName: 'Home', buttonName: title, buttonType: 'Card' },
      { 'Pro Tips Category': extras?.category },
    );
    logContentCard('click', id);
    logContentCard('impression', id);
    setOpening(appLinkRedirect(url));
  };
  return (
    <View style={rootStyle}>
      <Section wide title="Pro Tips">
        <HorizontalScroll contentContainerStyle={styles.row}>
          {data.slice(0, SHOWN).map((tip, index) => (
            <View key={tip.id} style={[styles.tip, index % 2 === 1 && styles.orange]}>
              <View style={styles.inner}>
                <View style={styles.header}>
                  <Label bold numberOfLines={2} style={styles.title}>
                    {tip.title}
                  </Label>
                  <Pressable
                    role="button"
                    aria-label={[tip.domain, tip.title].filter(Boolean).join(': ')}
                    disabled={isOpening}
                    hitSlop={12}
                    onPress={() => open(tip)}
                    style={styles.link}
                  >
                    <Label
                      medium
                      size={11}
                      line={18}
                      color="mainColor"
                      numberOfLines={1}
                      style={styles.caption}
                    >
                      {tip.domain}
                    </Label>
                    <Icon name="arrow-right" size={12} color={theme.mainColor} />
                  </Pressable>
                </View>
                <Label size={11} color="textGrey">
                  {tip.cardDescription}
                </Label>
              </View>
            </View>
          ))}
        </HorizontalScroll>
      </Section>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { gap: wp(10), paddingHorizontal: wp(20), paddingVertical: wp(8) },
  tip: {
    width: wp(270),
    paddingLeft: wp(5),
    borderRadius: wp(8),
    backgroundColor: theme.greenDemo,
    boxShadow: '0 1px 6px rgba(51, 126, 174, 0.25)',
    overflow: 'hidden',
  },
  orange: { backgroundColor: theme.inComplete },
  inner: { flex: 1, gap: wp(4), padding: wp(12), backgroundColor: theme.white },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: wp(8) },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: wp(3), maxWidth: '45%' },
  caption: { flexShrink: 1 },
}));
