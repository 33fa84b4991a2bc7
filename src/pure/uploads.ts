import { filePart } from '@/platform/filePart';
import type { UploadFile } from '@/model/api';

/** A multipart form of the fields that hold something: no 0, "", false, null or missing value is sent. */
export const toFormData = async (fields: object) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (value) form.append(name, isFile(value) ? await filePart(value) : String(value));
  }
  return form;
};

const isFile = (value: unknown): value is UploadFile =>
  typeof value === 'object' && value !== null && 'uri' in value;
