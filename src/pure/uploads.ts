import type { UploadFile } from '@/model/api';
import { filePart } from '@/platform/files/filePart';

/** A multipart form without the empty fields: no 0, "", false, null or missing value is sent. */
export const toFormData = (fields: object) =>
  arrayToForm(
    Object.entries(fields)
      .filter(([, value]) => value)
      .map(([key, value]) => ({ key, value })),
  );

/** A multipart form of all entries, empty ones too. */
export const arrayToForm = async (entries: { key: string; value: unknown }[] = []) => {
  const form = new FormData();
  for (const { key, value } of entries)
    form.append(key, isFile(value) ? await filePart(value) : String(value));
  return form;
};

export const isFile = (value: unknown): value is UploadFile =>
  typeof value === 'object' && value !== null && 'uri' in value;
