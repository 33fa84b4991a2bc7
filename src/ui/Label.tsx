import { StyleSheet, Text, type FontVariant, type TextProps, type TextStyle } from 'react-native';
import { MAX_TEXT_SCALE, useSizes } from './sizes';
import { fonts, theme, type ThemeColor } from './theme';

export interface LabelProps extends TextProps {
  /** Font size, in design units. */
  size?: number;
  /** Line height, in design units. */
  line?: number;
  medium?: boolean;
  bold?: boolean;
  color?: ThemeColor;
  center?: boolean;
  /** All digits are equally wide, so that a figure that changes doesn't move. */
  tabular?: boolean;
  /** Grows less with the phone's text size, as figures do. */
  tight?: boolean;
}

const TABULAR: FontVariant[] = ['tabular-nums'];

/** Does in browsers what `textBreakStrategy` does on Android. */
const BALANCED = { textWrap: 'balance' } as TextStyle;

/**
 * The app's text component: regular weight at size 12 by default. It grows with the phone's text size up to
 * 1.3 times, figures and `tight` labels up to 1.15, and less on tall phones.
 */
export const Label = ({
  size = 12,
  line = size * 1.5,
  medium,
  bold,
  color = 'dark2',
  center,
  tabular,
  tight = tabular,
  style,
  children,
  ...text
}: LabelProps) => {
  const { nz, tightTextScale } = useSizes();
  const fontFamily = bold ? fonts.bold : medium ? fonts.medium : fonts.regular;
  // Balanced lines are shorter, so `numberOfLines` would cut off more of the text.
  const isBalanced = (center || bold) && !text.numberOfLines;
  const textStyle = registered({
    fontFamily,
    fontSize: nz(size),
    lineHeight: nz(line),
    color: theme[color],
    fontVariant: tabular ? TABULAR : undefined,
    textAlign: center ? 'center' : undefined,
    ...(isBalanced && BALANCED),
  });
  // Blanks beside a line break would push a centred line off the middle.
  const content = center && typeof children === 'string' ? children.replace(/ *\n */g, '\n') : children;
  return (
    <Text
      maxFontSizeMultiplier={tight ? tightTextScale : MAX_TEXT_SCALE}
      textBreakStrategy={isBalanced ? 'balanced' : undefined}
      lineBreakStrategyIOS="push-out"
      {...text}
      style={[textStyle, style]}
    >
      {content}
    </Text>
  );
};

const known = new Map<string, TextStyle>();

/** In a browser a registered style becomes a CSS class, while an inline one is resolved on each render. */
const registered = (style: TextStyle) => {
  const key = Object.values(style).join();
  if (!known.has(key)) known.set(key, StyleSheet.create({ style }).style);
  return known.get(key);
};
