import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { createUseStyles, DimensionContext } from './styles';

test('one table serves all rows and follows the size of the frame', () => {
  let width = 360;
  const factory = jest.fn(() => ({ row: { width } }));
  const useStyles = createUseStyles(factory);
  const Row = () => <View testID="row" style={useStyles().row} />;
  const page = (dimension: string) => (
    <DimensionContext value={dimension}>
      <Row />
      <Row />
    </DimensionContext>
  );

  render(page('portrait'));
  expect(factory).toHaveBeenCalledTimes(1);

  width = 915;
  screen.rerender(page('landscape'));
  expect(factory).toHaveBeenCalledTimes(2);
  for (const row of screen.getAllByTestId('row')) expect(row).toHaveStyle({ width: 915 });
});
