import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Chip } from '../Chip';
import { TopTabBar } from '../tabs/TopTabBar';
import { HorizontalScroll } from './HorizontalScroll';

const names = ['Hari Ini', 'Minggu Ini', 'Bulan Ini', 'Bulan Lalu'];
const row = (current: string) => (
  <HorizontalScroll ground="#fff" testID="row">
    {names.map((name) => (
      <Chip key={name} label={name} isCurrent={name === current} onPress={() => {}} />
    ))}
  </HorizontalScroll>
);

const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation(() => {});
const layOut = () =>
  screen
    .getAllByRole('tab')
    .forEach((tab, index) =>
      fireEvent(tab, 'layout', { nativeEvent: { layout: { x: index * 100, y: 0, width: 90, height: 36 } } }),
    );

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockClear();
});

it('moves so that no hint lies over the chosen chip, once the second tap of a double tap has hit it', () => {
  render(row('Hari Ini'));
  layOut();
  fireEvent(screen.getByTestId('row'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(screen.getByTestId('row'), 'contentSizeChange', 400, 36);
  screen.rerender(row('Bulan Lalu'));
  expect(scrollTo).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(300));
  expect(scrollTo).toHaveBeenCalledWith({ x: 100, animated: true });
});

it('moves the tabs as late', () => {
  const bar = (index: number) => <TopTabBar titles={names} index={index} onChoose={() => {}} />;
  render(bar(0));
  layOut();
  scrollTo.mockClear();
  screen.rerender(bar(3));
  expect(scrollTo).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(300));
  expect(scrollTo).toHaveBeenCalled();
});
