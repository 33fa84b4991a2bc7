import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { useInFront, usePage, whileInFront } from './front';

jest.mock('@/platform/foreground', () => ({
  isInForeground: jest.fn(() => true),
  onForegroundChange: jest.fn(() => () => {}),
}));

const feed = { start: jest.fn(), stop: jest.fn() };
const drawn = jest.fn();

const Watched = () => {
  const page = usePage();
  useEffect(
    () =>
      whileInFront(page, () => {
        feed.start();
        return feed.stop;
      }),
    [page],
  );
  drawn();
  return null;
};
const Front = () => <Text>{useInFront() ? 'in front' : 'behind'}</Text>;

const navigation = createNavigationContainerRef<Record<'Below' | 'Above', undefined>>();
const Stack = createNativeStackNavigator();
const open = (children: React.ReactNode) =>
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Below">{() => children}</Stack.Screen>
        <Stack.Screen name="Above">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(isInForeground).mockReturnValue(true);
});

test('what a page needs runs only while it is in front, without drawing it anew', () => {
  const { unmount } = open(<Watched />);
  expect(feed.start).toHaveBeenCalledTimes(1);

  drawn.mockClear();
  act(() => navigation.navigate('Above'));
  expect(feed.stop).toHaveBeenCalledTimes(1);

  act(() => navigation.goBack());
  expect(feed.start).toHaveBeenCalledTimes(2);
  expect(drawn).not.toHaveBeenCalled();

  unmount();
  expect(feed.stop).toHaveBeenCalledTimes(2);
});

test('a page is not in front under another one, nor while the app is in the background', () => {
  open(<Front />);
  expect(screen.getByText('in front')).toBeTruthy();

  act(() => navigation.navigate('Above'));
  expect(screen.getByText('behind', { includeHiddenElements: true })).toBeTruthy();
  act(() => navigation.goBack());

  jest.mocked(isInForeground).mockReturnValue(false);
  act(() => jest.mocked(onForegroundChange).mock.lastCall![0]());
  expect(screen.getByText('behind')).toBeTruthy();
});

test('what is mounted at the root is always in front', () => {
  render(<Front />);
  expect(screen.getByText('in front')).toBeTruthy();
});
