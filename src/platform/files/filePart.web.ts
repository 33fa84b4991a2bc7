import type { UploadFile } from '@/model/api';

export const filePart = async ({ uri, type, name }: UploadFile): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type });
