import type { UploadFile } from '@/model/api';
import { filePart } from './filePart';

/** Downloads the file where the browser can't share it. */
export const shareFile = async (file: UploadFile) => {
  const files = [(await filePart(file)) as File];
  if (navigator.canShare?.({ files })) return navigator.share({ files });
  const link = document.createElement('a');
  link.href = file.uri;
  link.download = file.name;
  link.click();
};
