import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabBar } from '@/app/dashboard/TabBar';
import { TABS } from '@/services/navigation/routeOptions';

/** The index of the selected tab is the only prop that the bar reads. */
const select = (index: number) => () => <TabBar {...({ state: { index } } as BottomTabBarProps)} />;

export const examples = Object.fromEntries(TABS.map((tab, index) => [tab, select(index)]));
