import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/views/Svg';
import { theme } from '@/ui/theme';

/** In the proportions of an identity card. */
const card = (left: number, top: number, width: number) => {
  const [across, down] = [width - 24, width / 1.586 - 24];
  return `M${left + 12} ${top}h${across}q12 0 12 12v${down}q0 12-12 12h${-across}q-12 0-12-12v${-down}q0-12 12-12z`;
};
const FACE = 'M180 36a92 118 0 1 0 0 236a92 118 0 1 0 0-236z';
const WINDOWS = { ktp: card(20, 150, 320), selfie: FACE + card(70, 300, 220) };
/** Far beyond the drawing, for screens of any shape. */
const SHADE = 'M-2000-2000h4400v4600h-4400z';

/** Shows where the card, or the face and the card, belong in the picture. */
export const CameraOutline = ({ type }: { type: keyof typeof WINDOWS }) => (
  <View aria-hidden style={[StyleSheet.absoluteFill, styles.outline]}>
    <Svg width="100%" height="100%" viewBox="0 0 360 560">
      <Path d={SHADE + WINDOWS[type]} fill={theme.transparent} fillRule="evenodd" />
      <Path d={WINDOWS[type]} fill="none" stroke={theme.white} strokeWidth={2} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({ outline: { pointerEvents: 'none' } });
