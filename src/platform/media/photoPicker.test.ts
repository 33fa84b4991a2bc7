import { launchImageLibraryAsync } from 'expo-image-picker';
import * as device from '../device';
import { pickPhoto } from './photoPicker';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

jest.mock('../device', () => ({ __esModule: true, platformName: 'android' }));

test.each([
  ['android', 'image/heic', 'IMG_1.HEIC', 'image/jpeg', 'IMG_1.jpg'],
  ['android', 'image/webp', 'struk', 'image/jpeg', 'struk.jpg'],
  ['android', 'image/png', 'struk.png', 'image/png', 'struk.png'],
  ['ios', 'image/webp', 'struk.webp', 'image/webp', 'struk.webp'],
  ['ios', undefined, null, 'image/jpeg', 'file.jpg'],
] as const)('from %s, the picture %s, %s', async (platform, mimeType, fileName, type, name) => {
  jest.replaceProperty(device, 'platformName', platform);
  const uri = 'file:///cache/picture';
  const assets = [{ uri, mimeType, fileName, width: 1, height: 1 }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  expect(await pickPhoto()).toEqual({ uri, type, name });
});
