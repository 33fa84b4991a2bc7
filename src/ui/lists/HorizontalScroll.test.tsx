import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Chip } from '../Chip';
import { HorizontalScroll } from './HorizontalScroll';

const names = ['Hari Ini', 'Minggu Ini', 'Bulan Ini', 'Bulan Lalu'];
const row = (current: string) => (
  <HorizontalScroll ground="#fff" testID="row">
    {names.map((name) => (
      <Chip key={name} label={name} isCurrent={name === current} onPress={() => {}} />
    ))}
  </HorizontalScroll>
);

it('moves so that no hint lies over the chosen chip', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation(() => {});
  render(row('Hari Ini'));
  names.forEach((name, index) =>
    fireEvent(screen.getByRole('tab', { name }), 'layout', {
      nativeEvent: { layout: { x: index * 100, y: 0, width: 90, height: 36 } },
    }),
  );
  fireEvent(screen.getByTestId('row'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(screen.getByTestId('row'), 'contentSizeChange', 400, 36);
  expect(scrollTo).not.toHaveBeenCalled();
  screen.rerender(row('Bulan Lalu'));
  expect(scrollTo).toHaveBeenCalledWith({ x: 100, animated: true });
});
