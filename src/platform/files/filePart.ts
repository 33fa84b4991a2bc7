import { File } from 'expo-file-system';
import type { UploadFile } from '@/model/api';

/** A picked file as `fetch` takes it in a form: read only when the form is sent. */
export const filePart = async ({ uri, type, name }: UploadFile) =>
  ({ type, name, bytes: () => new File(uri).bytes() }) as unknown as Blob;
