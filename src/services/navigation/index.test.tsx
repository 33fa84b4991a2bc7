import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { store } from '@/store';
import { setInLoginSession } from '@/store/session';
import {
  getCurrentRoute,
  innerJump,
  jumpHandler,
  navigate,
  navigationRef,
  pop,
  popToTop,
  push,
  replace,
  reset,
  type RouteName,
} from '.';
import { ROUTES, TABS } from './routeOptions';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Nothing = () => null;
const Dashboard = () => (
  <Tab.Navigator>
    {TABS.map((name) => (
      <Tab.Screen key={name} name={name} component={Nothing} />
    ))}
  </Tab.Navigator>
);

const open = (first: RouteName = 'Dashboard') =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName={first}>
        {ROUTES.map((name) => (
          <Stack.Screen key={name} name={name} component={name === 'Dashboard' ? Dashboard : Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
const go = (...moves: (() => void)[]) => moves.forEach((move) => act(move));
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => jest.useFakeTimers());

test('before the first page stands, every move does nothing', () => {
  go(
    () => navigate('Login'),
    pop,
    () => reset('Login'),
    () => jumpHandler('Market'),
  );
  act(() => jest.runAllTimers());
  expect(getCurrentRoute()).toBeUndefined();
});

test('navigate to a tab does nothing while signed out', () => {
  open('Login');
  go(() => navigate('Market'));
  expect(stack()).toEqual(['Login']);
});

test('navigate goes back to an open page and merges its parameters', () => {
  open();
  go(
    () => navigate('DepositForm', { account: 1 }),
    () => navigate('settings'),
    () => navigate('DepositForm', { tab: 2 }),
  );
  expect(stack()).toEqual(['Dashboard', 'DepositForm']);
  expect(getCurrentRoute()).toMatchObject({ name: 'DepositForm', params: { account: 1, tab: 2 } });
});

test('a product page is used again for its own symbol alone', () => {
  open();
  go(
    () => navigate('symbolDetail', { symbolId: 'EURUSD' }),
    () => navigate('symbolDetail', { symbolId: 'EURUSD', productId: 'EU' }),
  );
  expect(stack()).toEqual(['Dashboard', 'symbolDetail']);
  go(() => navigate('symbolDetail', { symbolId: 'XAUUSD' }));
  expect(stack()).toEqual(['Dashboard', 'symbolDetail', 'symbolDetail']);
  expect(getCurrentRoute()?.params).toEqual({ symbolId: 'XAUUSD' });
});

test('navigate reaches a tab from a page above the dashboard, and Trade as a page', () => {
  open();
  go(
    () => navigate('settings'),
    () => navigate('Order', { activeTab: 1 }),
  );
  expect(stack()).toEqual(['Dashboard']);
  expect(getCurrentRoute()).toMatchObject({ name: 'Order', params: { activeTab: 1 } });
  go(() => navigate('Dashboard', { screen: 'More' }));
  expect(getCurrentRoute()).toMatchObject({ name: 'More', params: undefined });
  go(() => navigate('Trade'));
  expect(stack()).toEqual(['Dashboard', 'Trade']);
});

test('the stack grows by push and shrinks by pop, popToTop and reset', () => {
  open();
  go(
    () => push('NewsDetail', { id_news: 1 }),
    () => push('NewsDetail', { id_news: 2 }),
    () => replace('settings'),
  );
  expect(stack()).toEqual(['Dashboard', 'NewsDetail', 'settings']);
  go(() => pop());
  expect(getCurrentRoute()).toMatchObject({ name: 'NewsDetail', params: { id_news: 1 } });
  go(() => push('settings'), popToTop);
  expect(stack()).toEqual(['Dashboard']);
  go(
    () => innerJump('Market'),
    () => reset('Login'),
  );
  expect(stack()).toEqual(['Login']);
  expect(navigationRef.canGoBack()).toBe(false);
});

describe('for a signed-in client', () => {
  beforeEach(() => store.dispatch(setInLoginSession(true)));
  afterEach(() => store.dispatch(setInLoginSession(false)));

  test.each<RouteName>(['Dashboard', 'EditProfile'])('replace leaves %s as the way back', (first) => {
    open(first);
    go(() => replace('settings'));
    expect(stack()).toEqual([first, 'settings']);
    go(() => replace('SearchProduct'));
    expect(stack()).toEqual([first, 'SearchProduct']);
  });

  test('a tab and the dashboard open in place of pages that have none beneath them', () => {
    open('EditProfile');
    go(
      () => navigate('settings'),
      () => navigate('Order', { activeTab: 1 }),
    );
    expect(stack()).toEqual(['Dashboard']);
    expect(getCurrentRoute()).toMatchObject({ name: 'Order', params: { activeTab: 1 } });
    go(
      () => reset('EditProfile'),
      () => navigate('Dashboard', { screen: 'More' }),
    );
    expect(stack()).toEqual(['Dashboard']);
    expect(getCurrentRoute()?.name).toBe('More');
  });
});

describe('jumpHandler', () => {
  test('switches at once while a tab is shown', () => {
    open();
    go(() => jumpHandler('Market', { activeMenu: { id: '1' } }));
    expect(getCurrentRoute()).toMatchObject({ name: 'Market', params: { activeMenu: { id: '1' } } });
  });

  test.each<RouteName>(['symbolDetail', 'Trade'])('clears %s away first, then switches', (page) => {
    open();
    go(
      () => navigate(page),
      () => jumpHandler('Market'),
    );
    expect(stack()).toEqual(['Dashboard']);
    expect(getCurrentRoute()?.name).toBe('Home');
    act(() => jest.advanceTimersByTime(300));
    expect(getCurrentRoute()?.name).toBe('Market');
  });

  test('leaves a user who has signed out meanwhile where they are', () => {
    open('settings');
    go(
      () => jumpHandler('Market'),
      () => reset('Login'),
    );
    act(() => jest.advanceTimersByTime(300));
    expect(stack()).toEqual(['Login']);
  });
});
