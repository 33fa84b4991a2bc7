import { use } from 'react';
import { Text, type FontVariant, type TextProps } from 'react-native';
import { nz } from './sizes';
import { DimensionContext } from './styles';
import { fonts, theme, type ThemeColor } from './theme';

interface LabelProps extends TextProps {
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
}

const TABULAR: FontVariant[] = ['tabular-nums'];

/** The app's text component: regular weight at size 12 by default. */
export const Label = ({
  size = 12,
  line = size * 1.5,
  medium,
  bold,
  color = 'dark2',
  center,
  tabular,
  style,
  ...text
}: LabelProps) => {
  'use no memo'; // The sizes follow the frame, which the compiler can't know.
  use(DimensionContext);
  const textStyle = {
    fontFamily: bold ? fonts.bold : medium ? fonts.medium : fonts.regular,
    fontSize: nz(size),
    lineHeight: nz(line),
    color: theme[color],
    textAlign: center ? 'center' : undefined,
    fontVariant: tabular ? TABULAR : undefined,
  } as const;
  return <Text {...text} style={[textStyle, style]} />;
};
