import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { roleProps } from '@/platform/input/roles';
import { type TabName, TABS } from '@/services/navigation/routeOptions';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { TabIcon } from './TabIcon';
import { pressTab } from './tabPresses';
import { tabs } from './tabs';

export const TabBar = ({ state }: BottomTabBarProps) => {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // Set while a pressed tab's page is still to show.
  const [pressed, setPressed] = useState<TabName>();
  const highlighted = pressed ?? TABS[state.index];
  return (
    <View {...roleProps('tablist')} style={[styles.bar, { paddingBottom: bottom }]}>
      {TABS.map((tab) => (
        <Tab key={tab} tab={tab} focused={tab === highlighted} onPress={() => pressTab(tab, setPressed)} />
      ))}
    </View>
  );
};

interface TabProps {
  tab: TabName;
  focused: boolean;
  onPress: () => void;
}

const Tab = ({ tab, focused, onPress }: TabProps) => {
  const styles = useStyles();
  const { label, testID } = tabs[tab];
  const layoutElement = useLayoutElement(tab === 'More' ? PAGE_ELEMENT.moreTab : undefined);
  return (
    <Pressable
      {...layoutElement}
      role="tab"
      aria-label={label}
      aria-selected={focused}
      testID={testID}
      onPress={onPress}
      style={styles.tab}
    >
      <TabIcon tab={tab} focused={focused} />
      <Label medium tight size={10} line={13} color={focused ? 'mainColor' : 'dark2'}>
        {label}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ hp, wp }) => ({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.white,
    borderTopWidth: 1,
    borderColor: theme.borderLine,
  },
  tab: { flex: 1, height: hp(60), alignItems: 'center', justifyContent: 'center', gap: wp(4) },
}));
