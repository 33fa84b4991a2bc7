import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { PositionRatio } from '@/model/market';
import type { TradingSignal } from '@/model/signals';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { theme } from '@/ui/theme';
import { OpenPositionRatio } from './overview/OpenPositionRatio';
import { SymbolSignalCard } from './SymbolSignalCard';

beforeEach(resetApp);

const styleOf = (element: { props: { style?: object } }) => StyleSheet.flatten(element.props.style);

it.each([
  ['buy', 70, 'BUY 70%', theme.blue1, '70%'],
  ['sell', 70, 'SELL 70%', theme.red1, '30%'],
  ['sell', 100, 'SELL 100%', theme.red1, '0%'],
  ['buy', '62.5', 'BUY 62.5%', theme.blue1, '62.5%'],
])(
  'the ratio %s %s reads %s, and buyers fill their share of the bar',
  (direction, percentage, text, color, width) => {
    render(<OpenPositionRatio {...({ direction, percentage } as PositionRatio)} />);
    expect(styleOf(screen.getByText(text))).toMatchObject({ color });
    expect(styleOf(screen.getByTestId('share'))).toMatchObject({ width, backgroundColor: theme.blue1 });
  },
);

const signal = {
  target_profit: '1.09',
  stop_loss: '1.07',
  source: 'Trading Central',
  image_chart: 'https://files.test/chart.png',
} as TradingSignal;

const show = (changes: Partial<TradingSignal>, overview = true) => {
  const onExecute = jest.fn();
  render(<SymbolSignalCard overview={overview} item={{ ...signal, ...changes }} onExecute={onExecute} />);
  return onExecute;
};

it.each([
  ['BUY', false, 'Eksekusi Buy', theme.profitBg],
  ['SELL', false, 'Eksekusi Sell', theme.lossBg],
  ['HOLD', false, 'Eksekusi Buy', theme.white],
  ['SELL', true, 'Expired', theme.inactive],
])('a signal to %s that is expired: %s offers "%s"', (potential, is_expired, label, backgroundColor) => {
  const onExecute = show({ potential: potential as 'BUY', is_expired });
  expect(styleOf(screen.getByTestId('signal'))).toMatchObject({ backgroundColor });
  fireEvent.press(screen.getByRole('button', { name: label }));
  expect(onExecute).toHaveBeenCalledTimes(is_expired ? 0 : 1);
});

it('opens and closes the picture of a signal, and zooms it in its own tones', () => {
  show({ is_expired: true }, false);
  const levels = screen.getByRole('button', { name: /Take Profit/ });
  expect(screen.queryByLabelText('Perbesar grafik')).toBeNull();
  fireEvent.press(levels);
  fireEvent.press(screen.getByLabelText('Perbesar grafik'));
  expect(store.getState().generalReducer.zoomImageModal).toMatchObject({
    visible: true,
    img: signal.image_chart,
    grayMode: true,
  });
  fireEvent.press(levels);
  expect(screen.queryByLabelText('Perbesar grafik')).toBeNull();
});

it('has no picture to open where the signal has none', () => {
  show({ image_chart: '' });
  expect(screen.queryByLabelText('Perbesar grafik')).toBeNull();
  expect(screen.getByRole('button', { name: /Take Profit/ })).toBeDisabled();
});
