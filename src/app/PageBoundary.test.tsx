import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { isOnline } from '@/platform/network';
import { general } from '@/services/testing';
import { PageBoundary } from './PageBoundary';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('@/platform/vendors/errorReports');
jest.mock('@/platform/network');

const Broken = () => {
  throw new Error('offline');
};

test('the app is reloaded once there is a connection: offline a browser would lose it', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  jest.mocked(isOnline).mockResolvedValue(false);
  render(<Broken />, { wrapper: PageBoundary });
  await fireEvent.press(screen.getByText('Muat Ulang'));
  expect(general().networkBottomSheet.visible).toBe(true);
  expect(reloadAppAsync).not.toHaveBeenCalled();

  jest.mocked(isOnline).mockResolvedValue(true);
  await act(async () => general().networkBottomSheet.retryCallback!());
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
