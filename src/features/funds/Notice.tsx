import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';

/** A tinted box for what the user should read before going on. */
export const Notice = ({ color, children }: { color: ThemeColor; children: ReactNode }) => (
  <View style={[useStyles().notice, { backgroundColor: theme[color] }]}>{children}</View>
);

const useStyles = createUseStyles(({ wp }) => ({
  notice: { marginTop: wp(14), paddingVertical: wp(13), paddingHorizontal: wp(16), borderRadius: wp(8) },
}));
