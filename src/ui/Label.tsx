import { use } from 'react';
import { Text, type FontVariant, type TextProps } from 'react-native';
import { nz } from './sizes';
import { DimensionContext } from './styles';
import { theme, type ThemeColor } from './theme';

interface LabelProps extends TextProps {
  /** In design units, like the height of a line. */
  size?: number;
  line?: number;
  medium?: boolean;
  bold?: boolean;
  color?: ThemeColor;
  center?: boolean;
  /** All digits are equally wide, so that a figure that changes doesn't move. */
  tabular?: boolean;
}

const TABULAR: FontVariant[] = ['tabular-nums'];

/** A text in the app's type: the regular face at 12, unless told otherwise. */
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
  const type = {
    fontFamily: bold ? 'Gotham-Bold' : medium ? 'Gotham-Medium' : 'Gotham-Book',
    fontSize: nz(size),
    lineHeight: nz(line),
    color: theme[color],
    textAlign: center ? 'center' : undefined,
    fontVariant: tabular ? TABULAR : undefined,
  } as const;
  return <Text {...text} style={[type, style]} />;
};
