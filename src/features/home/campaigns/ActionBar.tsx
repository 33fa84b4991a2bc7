import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hp, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The buttons under a campaign's web page. */
export const ActionBar = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: hp(10) + bottom }]}>{children}</View>;
};

const useStyles = createUseStyles(() => ({
  bar: {
    gap: hp(10),
    paddingTop: hp(10),
    paddingHorizontal: wp(20),
    borderTopWidth: 1,
    borderTopColor: theme.borderLine,
    backgroundColor: theme.white,
  },
}));
