import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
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
