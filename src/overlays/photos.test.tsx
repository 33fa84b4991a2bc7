import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { requestCameraPermission } from '@/platform/media/camera';
import { pickPhoto } from '@/platform/media/photoPicker';
import { navigate } from '@/services/navigation';
import { type Answer, general, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setModalProfile } from '@/store/general';
import { handleOpenImagePicker } from '@/store/overlays';
import { setUser } from '@/store/session';
import { ImageSourceModal } from './ImageSourceModal';
import { ModalProfileImage } from './ModalProfileImage';

jest.mock('@/platform/media/camera');
jest.mock('@/platform/media/photoPicker');
jest.mock('@/platform/files/filePart', () => ({ filePart: async () => new File(['...'], 'face.png') }));
jest.mock('@/services/navigation');

const photo = { uri: 'file:///face.png', type: 'image/png', name: 'face.png' };
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });

beforeEach(async () => {
  resetApp();
  await signedIn();
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  render(
    <Provider store={store}>
      <ModalProfileImage />
      <ImageSourceModal />
    </Provider>,
  );
});

describe('the source of a picture', () => {
  const callback = jest.fn();
  beforeEach(() => {
    callback.mockClear();
    act(() => handleOpenImagePicker({ callback, screenType: 'ktp' }));
  });

  test('the camera opens once it is allowed, and its photo gets a plain name', async () => {
    jest.mocked(requestCameraPermission).mockResolvedValue(true);
    await press('Camera');
    const [page, request] = jest.mocked(navigate<'cameraScreen'>).mock.lastCall!;
    expect([page, request?.screenType]).toEqual(['cameraScreen', 'ktp']);
    request?.callback?.(photo, {});
    expect(callback).toHaveBeenCalledWith({ ...photo, name: 'file.jpg' });
    expect(general().imageSourceModal.visible).toBe(false);
  });

  test('without the permission, the user is told', async () => {
    jest.mocked(requestCameraPermission).mockRejectedValue(new Error('No camera'));
    await press('Camera');
    expect(general().alertBottomSheet.description).toMatch(/^Permission Denied/);
    expect(general().imageSourceModal.visible).toBe(false);
    expect(callback).not.toHaveBeenCalled();
  });
});

describe('the profile photo', () => {
  const open = () => act(() => void store.dispatch(setModalProfile({ visible: true })));
  const choosePhoto = async () => {
    open();
    await press('Ganti Foto Profile');
    expect(general().modalProfile.visible).toBe(false);
    await press('Gallery');
  };

  test('needs a picture', async () => {
    open();
    await press('Unggah Foto');
    expect(general().alertBottomSheet.description).toBe('Tolong masukan gambar!.');
  });

  test.each<[string, Answer, isDone: boolean]>([
    ['accepted', [200, { status: 1, data: { personal_info: { user_id: 1 } } }], true],
    ['refused', [200, { status: 0, errors: { message: { id: 'Terlalu besar.' } } }], false],
    ['unanswered', 'unreachable', false],
  ])('%s', async (_name, answer, isDone) => {
    serve(() => answer);
    await choosePhoto();
    await press('Unggah Foto');
    const notices = () => {
      const { toastController, alertBottomSheet, networkBottomSheet } = general();
      return [toastController.visible, alertBottomSheet.visible || networkBottomSheet.visible];
    };
    await waitFor(() => expect(notices()).toEqual([isDone, !isDone]));
    expect(general().modalProfile.visible).toBe(!isDone);
  });

  test('is forgotten with the client who chose it', async () => {
    await choosePhoto();
    act(() => void store.dispatch(setUser({ personal_info: { user_id: 2 } })));
    await press('Unggah Foto');
    expect(general().alertBottomSheet.description).toBe('Tolong masukan gambar!.');
  });
});
