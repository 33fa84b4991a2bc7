import { NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { onBackPress } from '@/platform/input/backButton';
import { tracePages } from '@/platform/vendors/errorReports';
import { getCurrentRoute, navigationRef, reset, type RouteName } from '@/services/navigation';
import { type RouteOptionEntry, routeOptions, ROUTES } from '@/services/navigation/routeOptions';
import { abandonAttempt } from '@/services/scopes';
import { store } from '@/store';
import { type HeaderOptions, headerTitle, NavigationHeader } from '@/ui/page/NavigationHeader';
import { theme } from '@/ui/theme';
import { firstRoute } from './firstRoute';
import { loadSignedIn } from './loadSignedIn';
import { EnteringPage } from './PageFrame';
import { reportFirstPage, reportPage } from './pageReports';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** Every page of the app, on one stack. */
export const RootNavigator = () => {
  const [first] = useState(() => firstRoute(store.getState()));
  useEffect(() => onBackPress(goBack), []);

  const onReady = () => {
    // Navigation wasn't possible until now, so a session that ended meanwhile couldn't redirect the user.
    const page = firstRoute(store.getState());
    if (first === 'Dashboard' && page !== first) reset(page);
    reportFirstPage(first);
    preloadSignedIn();
    void tracePages(navigationRef);
  };
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={onReady}
      onStateChange={onStateChange}
      documentTitle={{ formatter: (options) => headerTitle({ ...options }) || 'QIVA' }}
    >
      <Stack.Navigator initialRouteName={first} screenLayout={EnteringPage} screenOptions={screenOptions}>
        {ROUTES.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screens[name]}
            options={({ route }) => pageOptions(name, route.params)}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
};

const onStateChange = () => {
  abandonAttempt();
  reportPage();
  preloadSignedIn();
};

const screenOptions: NativeStackNavigationOptions = {
  animation: 'ios_from_right',
  // From iOS 26 a swipe anywhere would leave the page, also one across the chart. The edge is enough.
  fullScreenGestureEnabled: false,
  contentStyle: { backgroundColor: theme.lightGrey1 },
  header: ({ options }: NativeStackHeaderProps) => <NavigationHeader {...(options as HeaderOptions)} />,
};

const pageOptions = (name: RouteName, params?: { title?: string; noHeader?: boolean }) => {
  const { dark, ...entry }: RouteOptionEntry = routeOptions[name];
  if (name === 'Filter') entry.title = params?.title;
  if (params?.noHeader) entry.backShow = false;
  return dark ? { ...entry, contentStyle: { backgroundColor: theme.dark1 } } : entry;
};

/** Downloads the signed-in pages as soon as the user is past the first pages. */
const preloadSignedIn = () => {
  const name = getCurrentRoute()?.name;
  if (name !== 'Login' && name !== 'videoOnboarding') loadSignedIn().catch(() => {});
};

/** The app can't be left from the Home tab. */
const goBack = () => {
  if (getCurrentRoute()?.name === 'Home') return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};
