import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyComponent } from './lazyComponent';

test('without a connection a part stays away, and comes the next time it is needed', async () => {
  const Picture = () => <Text>Picture</Text>;
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ default: Picture });
  const Lazy = lazyComponent(load);
  const show = async () => {
    render(<Lazy />);
    await act(async () => {});
  };

  await show();
  expect(screen.queryByText('Picture')).toBeNull();
  await show();
  expect(screen.getByText('Picture')).toBeOnTheScreen();
});

test('a part that has been loaded renders at once', async () => {
  const Lazy = lazyComponent(async () => ({ default: () => <Text>Agreement</Text> }));
  await Lazy.load();
  render(<Lazy />);
  expect(screen.getByText('Agreement')).toBeOnTheScreen();
});
