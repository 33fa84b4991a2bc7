import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useInFront } from '@/services/hooks';
import { TopTabView } from './TopTabView';

const routes = ['Satu', 'Dua', 'Tiga'].map((title) => ({ key: title.toLowerCase(), title }));
const onChange = jest.fn();
const tabs = (controlIndex?: number) => (
  <TopTabView
    availableRoutes={routes}
    renderScene={({ route }) => <Text>isi {route.key}</Text>}
    controlIndex={controlIndex}
    indexChangeCallback={onChange}
  />
);
const current = () => screen.getByRole('tab', { selected: true });
const drawn = () => screen.queryAllByText(/^isi/).map(({ children }) => children.join(''));
const swipeTo = (position: number) => {
  const scene = screen.getByText(/^isi/);
  fireEvent(scene, 'pageScrollStateChanged', { nativeEvent: { pageScrollState: 'dragging' } });
  fireEvent(scene, 'pageSelected', { nativeEvent: { position } });
};

beforeEach(() => jest.clearAllMocks());

it('draws a scene when its tab is first chosen, and keeps it', () => {
  render(tabs(2));
  expect(drawn()).toEqual(['isi satu']);
  fireEvent.press(screen.getByRole('tab', { name: 'Dua' }));
  expect(onChange.mock.calls).toEqual([[1]]);
  expect(current()).toHaveTextContent('Dua');
  expect(drawn()).toEqual(['isi satu', 'isi dua']);
});

it('follows a swipe', () => {
  render(tabs());
  swipeTo(1);
  expect(onChange.mock.calls).toEqual([[1]]);
  expect(current()).toHaveTextContent('Dua');
});

it('follows the page without telling it, and only when it asks for another tab', () => {
  render(tabs(0));
  fireEvent.press(screen.getByRole('tab', { name: 'Dua' }));
  screen.rerender(tabs(0));
  expect(current()).toHaveTextContent('Dua');
  screen.rerender(tabs(2));
  expect(current()).toHaveTextContent('Tiga');
  expect(onChange).toHaveBeenCalledTimes(1);
});

it('keeps only the chosen scene in front, and none under another page', () => {
  const navigation = createNavigationContainerRef<Record<'Tabs' | 'Above', undefined>>();
  const Stack = createNativeStackNavigator();
  const Watched = ({ name }: { name: string }) => (
    <Text>{`isi ${name}: ${useInFront() ? 'depan' : 'belakang'}`}</Text>
  );
  const states = () =>
    screen.queryAllByText(/^isi/, { includeHiddenElements: true }).map(({ children }) => children.join(''));
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs">
          {() => (
            <TopTabView availableRoutes={routes} renderScene={({ route }) => <Watched name={route.key} />} />
          )}
        </Stack.Screen>
        <Stack.Screen name="Above">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(states()).toEqual(['isi satu: depan']);
  fireEvent.press(screen.getByRole('tab', { name: 'Dua' }));
  expect(states()).toEqual(['isi satu: belakang', 'isi dua: depan']);
  act(() => navigation.navigate('Above'));
  expect(states()).toEqual(['isi satu: belakang', 'isi dua: belakang']);
  act(() => navigation.goBack());
  expect(states()).toEqual(['isi satu: belakang', 'isi dua: depan']);
});
