import { LinearGradient } from 'expo-linear-gradient';
// oxlint-disable-next-line no-restricted-imports -- these texts scale with the card, not with the screen
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { CardBackground, SharedTrade } from '@/model/trade';
import { metaToLocal } from '@/services/live';
import { productFinder } from '@/store/productFinder';
import { Logo } from '@/ui/images/Logo';
import { useSizes } from '@/ui/sizes';
import { fonts, theme } from '@/ui/theme';
import { cardLooks, demoCaptions, liveCaptions } from '../results/profitCaptions';
import { ProfitCardArt } from '../results/ProfitCardArt';

interface ProfitCardProps {
  contentBG: CardBackground;
  data: SharedTrade;
  demoAccount?: boolean;
  /** In pixels. Everything on the card is drawn in proportion to it. */
  width: number;
  height?: number;
  dateFormat?: string;
  style?: StyleProp<ViewStyle>;
}

/** A closed trade as a picture to share, at any size. */
export const ProfitCard = (props: ProfitCardProps) => {
  const { wp } = useSizes();
  const { contentBG, data, width, height = (width * 16) / 9, dateFormat = 'DD MMMM YYYY' } = props;
  const look = cardLooks[contentBG];
  const name = productFinder(data.symbol)?.label ?? '';
  const { headline, highlight, tagline } = (props.demoAccount ? demoCaptions : liveCaptions)(name)[contentBG];
  const unit = width / 360;
  // A picture: its texts scale with the card, not with the screen or the phone's font size.
  const text = (size: number, color: string, more?: StyleProp<TextStyle>) => ({
    allowFontScaling: false,
    style: [styles.text, { fontSize: size * unit, lineHeight: size * 1.35 * unit, color }, more],
  });
  const box = (vertical: number, horizontal: number, backgroundColor: string) => ({
    paddingVertical: vertical * unit,
    paddingHorizontal: horizontal * unit,
    borderRadius: 6 * unit,
    backgroundColor,
  });
  // White text needs a shadow on the yellow card.
  const shadow = {
    textShadowColor: 'rgba(110, 60, 0, 0.85)',
    textShadowOffset: { width: 0, height: 1.5 * unit },
    textShadowRadius: 3 * unit,
  };
  const profitSize = Math.min(60, 420 / String(data.profit).length);

  return (
    <LinearGradient
      colors={look.gradient}
      locations={[0.1, 0.6, 0.9]}
      style={[styles.card, { width, height, paddingTop: 56 * unit }, props.style]}
    >
      <Logo width={(96 * width) / wp(360)} tailColor={contentBG === 1 ? undefined : theme.white} />
      <View style={[styles.captions, { gap: 18 * unit, paddingHorizontal: 14 * unit }]}>
        <Text {...text(20, look.text)}>
          {headline}
          <Text style={{ color: look.accent }}>{highlight}</Text>
        </Text>
        <Text {...text(profitSize, look.accent, look.accent === theme.white && shadow)}>
          <Text style={{ fontSize: profitSize * 0.55 * unit }}>$</Text>
          {data.profit}
        </Text>
        <View style={box(8, 14, look.box)}>
          <Text {...text(13, look.onBox)}>{tagline}</Text>
        </View>
      </View>
      <ProfitCardArt width={width} />
      <View style={[styles.footer, { gap: 6 * unit, padding: 20 * unit }]}>
        {['App Store', 'Google Play'].map((store) => (
          <View key={store} style={box(7, 9, theme.black)}>
            <Text {...text(10, theme.white)}>{store}</Text>
          </View>
        ))}
        <View style={styles.date}>
          <Text {...text(11, look.text)}>{metaToLocal(data['close time'], undefined, dateFormat)}</Text>
        </View>
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', overflow: 'hidden' },
  captions: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: fonts.bold, textAlign: 'center' },
  footer: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  date: { marginLeft: 'auto' },
});
