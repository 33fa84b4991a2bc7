import type { UploadFile } from '@/model/api';

/** Opens the phone's share sheet for a file. */
export const shareFile = async ({ uri, type }: UploadFile) => {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(uri, { mimeType: type });
};
