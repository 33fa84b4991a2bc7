import type { UploadFile } from '@/model/api';

export const pickPhoto = () =>
  new Promise<UploadFile | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.onchange = () => {
      const photo = input.files?.[0];
      resolve(photo && { uri: URL.createObjectURL(photo), type: photo.type, name: photo.name });
    };
    input.oncancel = () => resolve(undefined);
    input.click();
  });
