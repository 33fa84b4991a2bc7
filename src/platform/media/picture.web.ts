import type { View } from 'react-native';
import type { Size } from '../display/frame';
import { filePart } from '../files/filePart';

/** In pixels, whatever the size of the window. */
const PICTURE = { width: 1080, height: 1920 };

/** A capture has the screen's pixel density, so the view is drawn smaller by that factor. */
export const pictureSize: Size | undefined = {
  width: PICTURE.width / devicePixelRatio,
  height: PICTURE.height / devicePixelRatio,
};

export const capturePicture = async (view: View) => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', quality: 0.9, result: 'data-uri', ...PICTURE });
};

const download = (uri: string, fileName: string) =>
  Object.assign(document.createElement('a'), { href: uri, download: fileName }).click();

/** A browser has no gallery: the picture is downloaded. */
export const saveToCameraRoll = async (view: View, fileName: string) =>
  download(await capturePicture(view), fileName);

/** Downloads the picture when the browser can't share files, or the user gesture has expired. */
export const sharePicture = async (uri: string, name: string, text?: string) => {
  const fileName = `${name}.png`;
  const files = [(await filePart({ uri, type: 'image/png', name: fileName })) as File];
  if (!navigator.canShare?.({ files })) return download(uri, fileName);
  await navigator.share({ title: 'Share', text, files }).catch((failure: Error) => {
    if (failure.name === 'NotAllowedError') download(uri, fileName);
  });
};
