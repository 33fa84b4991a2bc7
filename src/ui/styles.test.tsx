import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { currentSizes, SizesContext } from './sizes';
import { createUseStyles } from './styles';

test('one table serves all rows and follows the size of the frame', () => {
  const factory = jest.fn(({ wp }) => ({ row: { width: wp(1) } }));
  const useStyles = createUseStyles(factory);
  const Row = () => <View testID="row" style={useStyles().row} />;
  const page = (width: number) => (
    <SizesContext value={{ ...currentSizes(), wp: (units) => units * width }}>
      <Row />
      <Row />
    </SizesContext>
  );

  render(page(360));
  expect(factory).toHaveBeenCalledTimes(1);

  screen.rerender(page(915));
  expect(factory).toHaveBeenCalledTimes(2);
  for (const row of screen.getAllByTestId('row')) expect(row).toHaveStyle({ width: 915 });
});
