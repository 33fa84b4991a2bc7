import type { UploadFile } from '@/model/api';

export const shareFile = async ({ uri, type }: UploadFile) => {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(uri, { mimeType: type });
};
