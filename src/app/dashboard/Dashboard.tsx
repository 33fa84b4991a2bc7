import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { TABS } from '@/services/navigation/routeNames';
import { PageFrame } from '../PageFrame';
import { HomeHeader } from './HomeHeader';
import { TabBar } from './TabBar';
import { tabs } from './tabs';
import { useUpkeep } from './useUpkeep';

const Tab = createBottomTabNavigator();
const NotBuilt = () => null;
const renderTabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

const Dashboard = () => {
  useUpkeep();
  return (
    <>
      <HomeHeader />
      <Tab.Navigator tabBar={renderTabBar} screenLayout={PageFrame} screenOptions={{ headerShown: false }}>
        {TABS.map((tab) => (
          <Tab.Screen key={tab} name={tab} component={tabs[tab].screen ?? NotBuilt} />
        ))}
      </Tab.Navigator>
    </>
  );
};

export default Dashboard;
