import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TabName, TABS } from '@/services/navigation/routeNames';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { hp, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { TabIcon } from './TabIcon';
import { tabPresses } from './tabPresses';
import { tabs } from './tabs';

export const TabBar = ({ state }: BottomTabBarProps) => {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {TABS.map((tab, index) => (
        <Tab key={tab} tab={tab} focused={index === state.index} />
      ))}
    </View>
  );
};

const Tab = ({ tab, focused }: { tab: TabName; focused: boolean }) => {
  const styles = useStyles();
  const { label, testID } = tabs[tab];
  return (
    <Pressable
      role="tab"
      aria-label={label}
      aria-selected={focused}
      testID={testID}
      onPress={tabPresses[tab]}
      style={styles.tab}
    >
      <TabIcon tab={tab} focused={focused} />
      <Label medium size={10} line={13} color={focused ? 'mainColor' : 'dark2'}>
        {label}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(() => ({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.white,
    borderTopWidth: 1,
    borderColor: theme.borderLine,
  },
  tab: { flex: 1, height: hp(60), alignItems: 'center', justifyContent: 'center', gap: wp(4) },
}));
