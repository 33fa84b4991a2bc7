import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { useBackPress } from './useBackPress';

jest.mock('@/platform/device', () => ({ __esModule: true, platformName: 'ios' }));

const Taker = ({ active }: { active: boolean }) => {
  useBackPress(active, () => {});
  return null;
};

test('an iPhone’s page can be swiped away only while nothing on it takes the back button', () => {
  const setOptions = jest.fn();
  const page = { isFocused: () => true, setOptions } as never;
  const show = (isPage: boolean, isSheet: boolean) => (
    <NavigationContext value={page}>
      <Taker active={isPage} />
      <Taker active={isSheet} />
    </NavigationContext>
  );
  const maySwipe = () => setOptions.mock.lastCall?.[0].gestureEnabled;
  const view = render(show(true, true));
  expect(maySwipe()).toBe(false);
  view.rerender(show(true, false));
  expect(maySwipe()).toBe(false);
  view.rerender(show(false, false));
  expect(maySwipe()).toBe(true);
});
