import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { statusBarHeight } from '@/platform/frame';
import { nz } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { Surroundings } from './Surroundings';

const useStyles = createUseStyles(() => ({ text: { fontSize: nz(10) } }));
const Page = () => <Text style={useStyles().text}>QIVA</Text>;

const turnTo = (usableHeight: number) => {
  const size = { width: 360, height: usableHeight + statusBarHeight(), scale: 1, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
};
const fontSize = () => StyleSheet.flatten(screen.getByText('QIVA').props.style).fontSize;

test('sizes follow the frame, which may have changed before the first page as well', () => {
  turnTo(680);
  render(
    <Surroundings>
      <Page />
    </Surroundings>,
  );
  expect(fontSize()).toBe(10);
  act(() => turnTo(1360));
  expect(fontSize()).toBe(20);
});
