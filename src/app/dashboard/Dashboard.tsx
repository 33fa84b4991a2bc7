import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { TABS } from '@/services/navigation/routeOptions';
import { theme } from '@/ui/theme';
import { PageFrame } from '../PageFrame';
import { HomeHeader } from './HomeHeader';
import { TabBar } from './TabBar';
import { tabs } from './tabs';
import { useDashboardEffects } from './useDashboardEffects';

const Tab = createBottomTabNavigator();
const screenOptions = { headerShown: false, sceneStyle: { backgroundColor: theme.lightGrey1 } };
const renderTabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

const Dashboard = () => {
  useDashboardEffects();
  return (
    <>
      <HomeHeader />
      <Tab.Navigator tabBar={renderTabBar} screenLayout={PageFrame} screenOptions={screenOptions}>
        {TABS.map((tab) => (
          <Tab.Screen key={tab} name={tab} component={tabs[tab].screen} />
        ))}
      </Tab.Navigator>
    </>
  );
};

export default Dashboard;
