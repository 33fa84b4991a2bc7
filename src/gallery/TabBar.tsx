import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabBar } from '@/app/dashboard/TabBar';
import { TABS } from '@/services/navigation/routeOptions';

/** The bar reads no more than which tab is selected. */
const select = (index: number) => () => <TabBar {...({ state: { index } } as BottomTabBarProps)} />;

export const examples = Object.fromEntries(TABS.map((tab, index) => [tab, select(index)]));
