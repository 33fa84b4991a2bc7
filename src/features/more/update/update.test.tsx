import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type DownloadProgress, SYNC_STATUS } from '@/model/updates';
import { updateService } from '@/platform/vendors/updates';
import { resetApp } from '@/services/testing';
import { handleRollback } from '@/services/updates';
import { storeActivityLog } from '@/store/activityLog';
import { CodepushBottomSheet } from './CodepushBottomSheet';

jest.mock('@/platform/vendors/updates', () => ({
  updateService: { runningUpdate: jest.fn(), check: jest.fn(), download: jest.fn() },
}));
jest.mock('@/store/activityLog', () => ({
  ...jest.requireActual('@/store/activityLog'),
  storeActivityLog: jest.fn(),
}));

const service = jest.mocked(updateService);
const offline = () => Promise.reject(new Error('Offline'));
const found = async () => true;
const nothing = async () => false;
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

const openSheet = () => {
  const onUpToDate = jest.fn();
  render(<CodepushBottomSheet onClose={() => {}} onUpToDate={onUpToDate} />);
  return onUpToDate;
};

beforeEach(() => {
  resetApp();
  jest.mocked(storeActivityLog).mockClear();
  Object.values(service).forEach((mock) => mock.mockReset());
});

test.each([
  ['a first start', undefined, nothing, found, SYNC_STATUS.upToDate],
  ['an update', { isPending: false }, found, found, SYNC_STATUS.installed],
  ['a pending update', { isPending: true }, found, found, undefined],
  ['a failed check', { isPending: false }, offline, found, undefined],
  ['a failed download', undefined, found, offline, undefined],
])('what the start logs after %s', async (_name, running, check, download, status) => {
  service.runningUpdate.mockResolvedValue(running);
  service.check.mockImplementation(check);
  service.download.mockImplementation(download);
  await handleRollback();
  expect(jest.mocked(storeActivityLog).mock.calls.flat()).toEqual(
    status === undefined ? [] : [{ act: 'codepushupdate - 47', typ: 'usr', st: String(status) }],
  );
});

test('the sheet follows the background download and starts no second one', async () => {
  let report: (progress: DownloadProgress) => void;
  let finish: (isNew: boolean) => void;
  service.check.mockImplementation(found);
  service.download.mockImplementation((onProgress) => {
    report = onProgress;
    return new Promise((resolve) => (finish = resolve));
  });
  void handleRollback();
  await new Promise(setImmediate);
  openSheet();
  await press('Update Sekarang');
  act(() => report({ receivedBytes: 1, totalBytes: 4 }));
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 25 });
  await act(async () => finish(true));
  expect(screen.getByText('Restart Sekarang')).toBeTruthy();
  expect(service.download).toHaveBeenCalledTimes(1);
});

test('a sync that fails or finds nothing ends the wait', async () => {
  const onUpToDate = openSheet();
  service.check.mockImplementationOnce(offline).mockImplementationOnce(nothing);
  await press('Update Sekarang');
  await press('Coba Lagi');
  expect(onUpToDate).not.toHaveBeenCalled();
  await press('Update Sekarang');
  expect(onUpToDate).toHaveBeenCalledTimes(1);
});
