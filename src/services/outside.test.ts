import { copyText } from '@/platform/input/clipboard';
import { store } from '@/store';
import { copyWithToast } from './outside';

jest.mock('@/platform/input/clipboard');

test.each([
  [true, { message: 'Nomor disalin', type: undefined }],
  [false, { message: 'Teks gagal disalin', type: 'error' }],
])('whoever copies a text learns whether it is on the clipboard: %s', async (isCopied, toast) => {
  jest.mocked(copyText).mockResolvedValue(isCopied);
  await copyWithToast('8800 1234', 'Nomor disalin');
  expect(store.getState().generalReducer.toastController).toMatchObject(toast);
});
