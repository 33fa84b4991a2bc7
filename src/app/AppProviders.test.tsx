import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { statusBarHeight } from '@/platform/display/frame';
import { Svg } from '@/platform/views/Svg';
import { reportError } from '@/platform/vendors/errorReports';
import { advanceTime } from '@/services/testing';
import { closeRootSheets, openAlert, showToast } from '@/store/overlays';
import { createUseStyles } from '@/ui/styles';
import { HelpLabel } from '@/ui/HelpLabel';
import { AppProviders } from './AppProviders';

jest.mock('@/platform/vendors/errorReports');

const useStyles = createUseStyles(({ nz }) => ({ text: { fontSize: nz(10) } }));
const Page = () => (
  <>
    <Text style={useStyles().text}>QIVA</Text>
    <HelpLabel onHelp={() => {}}>Margin</HelpLabel>
  </>
);

const turnTo = (width: number, usableHeight: number) => {
  const size = { width, height: usableHeight + statusBarHeight(), scale: 1, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
};
const fontSize = () => StyleSheet.flatten(screen.getByText('QIVA').props.style).fontSize;

test('sizes follow the frame, which may have changed before the first page as well', () => {
  turnTo(360, 680);
  render(
    <AppProviders>
      <Page />
    </AppProviders>,
  );
  expect(fontSize()).toBe(10);
  act(() => turnTo(720, 1360));
  expect(fontSize()).toBe(20);
  expect(screen.UNSAFE_getByType(Svg).props['width']).toBe(28);
});

const record = { id: 'Ditolak' } as unknown as string;

test.each([
  ['a sheet', (description: string) => openAlert({ type: 'ERROR_ALERT', description })],
  ['the toast', (message: string) => showToast(message)],
])('%s that fails is closed and reported, and opens again afterwards', async (_, open) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue();
  jest.mocked(reportError).mockClear();
  render(
    <AppProviders>
      <Page />
    </AppProviders>,
  );
  act(() => open(record));
  await advanceTime(10);
  expect(screen.getByText('QIVA')).toBeOnTheScreen();
  expect(reportError).toHaveBeenCalledTimes(1);

  act(() => open('Saldo tidak cukup'));
  expect(screen.getByText('Saldo tidak cukup')).toBeOnTheScreen();
  act(closeRootSheets);
});
