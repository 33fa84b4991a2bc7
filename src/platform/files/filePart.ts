import { File } from 'expo-file-system';
import type { UploadFile } from '@/model/api';

/** A picked file in the form that Expo's `fetch` uploads. It is read only when the request is sent. */
export const filePart = async ({ uri, type, name }: UploadFile) =>
  ({ type, name, bytes: () => new File(uri).bytes() }) as unknown as Blob;
