import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import type { ThemeColor } from '@/ui/theme';

interface FigureProps {
  caption: string;
  children: ReactNode;
  color?: ThemeColor;
}

/** A column of an account's card: a caption over its value. */
export const Figure = ({ caption, children, color = 'dark2' }: FigureProps) => (
  <View style={useStyles().column}>
    <Label size={10} color="textGrey">
      {caption}
    </Label>
    {typeof children === 'string' ? (
      <Label medium tabular size={13} color={color}>
        {children}
      </Label>
    ) : (
      children
    )}
  </View>
);

export const FigureRow = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().row}>{children}</View>
);

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', gap: wp(12) },
  column: { flex: 1, alignItems: 'flex-start', gap: wp(2) },
}));
