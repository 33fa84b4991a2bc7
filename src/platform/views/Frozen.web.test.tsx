import { useIsFocused } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Frozen } from './Frozen.web';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
jest.useFakeTimers();

test('a page learns each time that it is covered, also right after a return, and is frozen then', async () => {
  const renders: boolean[] = [];
  const Page = () => {
    renders.push(useIsFocused());
    return null;
  };
  const page = (isFocused: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    return (
      <Frozen>
        <Page />
      </Frozen>
    );
  };
  const { rerender } = render(page(true));
  const show = (isFocused: boolean) => act(async () => rerender(page(isFocused)));
  await show(false);
  await act(async () => jest.runAllTimers());
  await show(false);
  await show(true);
  await show(false);
  expect(renders).toEqual([true, false, true, false]);
});
