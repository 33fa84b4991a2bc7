import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickPhoto } from './photoPicker';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

test.each([
  ['file:///cache/a.jpeg', 'image/heic', 'IMG_1.HEIC', 'image/jpeg', 'IMG_1.jpg'],
  ['file:///cache/a.png', 'image/png', 'struk.png', 'image/png', 'struk.png'],
  ['file:///cache/a.jpg', undefined, null, 'image/jpeg', 'file.jpg'],
])('the picture %s that was a %s', async (uri, mimeType, fileName, type, name) => {
  const assets = [{ uri, mimeType, fileName, width: 1, height: 1 }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  expect(await pickPhoto()).toEqual({ uri, type, name });
});
