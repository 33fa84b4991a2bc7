import { File } from 'expo-file-system';
import type { View } from 'react-native';
import { platformName } from '../device';
import type { Size } from '../display/frame';

/** The size at which a view is drawn to be captured. Undefined where the view on the screen is captured. */
export const pictureSize: Size | undefined = undefined;

const capture = async (view: View, result: 'tmpfile' | 'data-uri') => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', quality: 0.9, result });
};

/** Captures a view as a PNG data URL. */
export const capturePicture = (view: View) => capture(view, 'data-uri');

/** Saves a view to the gallery. Rejects when the user doesn't allow it. */
export const saveToCameraRoll = async (view: View, fileName: string) => {
  const path = await capture(view, 'tmpfile');
  // iOS gives a bare path.
  const shot = new File(path.startsWith('/') ? `file://${path}` : path);
  const named = new File(shot.parentDirectory, fileName);
  await shot.copy(named);
  const { Asset, requestPermissionsAsync } = await import('expo-media-library');
  await requestPermissionsAsync(true, []);
  await Asset.create(named.uri);
};

/** Opens the share sheet. `name` has no extension. Unlike `shareFile`, it can send a text along. */
export const sharePicture = async (url: string, name: string, message?: string) => {
  const { default: Share } = await import('react-native-share');
  const filename = platformName === 'ios' ? `${name}.png` : name;
  await Share.open({ title: 'Share', message, url, filename, useInternalStorage: true });
};
