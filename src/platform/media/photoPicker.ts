import type { UploadFile } from '@/model/api';
import { platformName } from '../device';

/** A little above the camera's, so that texts in a screenshot stay sharp. */
const QUALITY = 0.5;

/** Undefined when the user cancels. */
export const pickPhoto = async (): Promise<UploadFile | undefined> => {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode: Mode } =
    await import('expo-image-picker');
  // Without this mode an iPhone gives out its own format, which few servers can read.
  const { assets } = await launchImageLibraryAsync({
    quality: QUALITY,
    preferredAssetRepresentationMode: Mode.Compatible,
  });
  const photo = assets?.[0];
  if (!photo) return undefined;
  const { uri } = photo;
  const type = photo.mimeType ?? 'image/jpeg';
  const name = photo.fileName ?? 'file.jpg';
  // Android turns everything but PNGs into JPEGs, but reports the original format.
  return platformName === 'android' && type !== 'image/png' && type !== 'image/jpeg'
    ? { uri, type: 'image/jpeg', name: name.replace(/(\.\w+)?$/, '.jpg') }
    : { uri, type, name };
};
