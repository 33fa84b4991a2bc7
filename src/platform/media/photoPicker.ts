import type { UploadFile } from '@/model/api';

/** Opens the photo picker. Undefined when the user cancels. */
export const pickPhoto = async (): Promise<UploadFile | undefined> => {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync();
  const photo = assets?.[0];
  return (
    photo && { uri: photo.uri, type: photo.mimeType ?? 'image/jpeg', name: photo.fileName ?? 'file.jpg' }
  );
};
