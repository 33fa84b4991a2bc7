import { render, screen } from '@testing-library/react-native';
import { Label } from '../Label';
import { List } from './List';

const list = (rows: string[]) => <List data={rows} renderItem={({ item }) => <Label>{item}</Label>} />;

test('a row whose size is told once the list has become shorter does no harm', () => {
  const { rerender } = render(list(['GBP/USD', 'Gold']));
  let cell = screen.getByText('Gold');
  while (!cell.props.onLayout) cell = cell.parent!;
  const { onLayout } = cell.props;

  rerender(list(['GBP/USD']));
  expect(() => onLayout({ nativeEvent: { layout: { width: 360, height: 50 } } })).not.toThrow();
});
