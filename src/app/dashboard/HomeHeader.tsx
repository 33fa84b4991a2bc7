import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logo } from '@/ui/images/Logo';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { AccountChoice } from './AccountChoice';
import { NotificationBell } from './NotificationBell';

/** Stays above all tabs of the dashboard. */
export const HomeHeader = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + wp(13) }]}>
      <Logo />
      <AccountChoice />
      <NotificationBell />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: wp(20),
    paddingBottom: wp(13),
    backgroundColor: theme.dark1,
  },
}));
