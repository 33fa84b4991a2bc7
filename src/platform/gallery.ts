import type { UploadFile } from '@/model/api';

/** Lets the user pick one of their pictures. Gives nothing when they think better of it. */
export const pickPhoto = async (): Promise<UploadFile | undefined> => {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync();
  const photo = assets?.[0];
  return (
    photo && { uri: photo.uri, type: photo.mimeType ?? 'image/jpeg', name: photo.fileName ?? 'file.jpg' }
  );
};
