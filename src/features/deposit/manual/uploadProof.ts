import type { HttpFailure, Id, UploadFile } from '@/model/api';
import { firstError } from '@/pure/replies';
import { uploadDepositProof } from '@/services/api/deposit';

/** The photo under the file type that the server asks for. Undefined if that isn't why it was refused. */
const relabel = (photo: UploadFile, failure: unknown) => {
  const { message, meta } = firstError((failure as HttpFailure | undefined)?.data) ?? {};
  const extension = meta?.allowed_file_upload_extension?.[0];
  if (message?.en?.toLowerCase() !== 'invalid attachment type' || !extension) return undefined;
  return {
    ...photo,
    name: photo.name.replace(/\.[^.]*$/, () => extension),
    type: meta?.file_upload_mime_type ?? photo.type,
  };
};

/** Uploads a transfer proof. If the server refuses its file type, retries once under the type it asks for. */
export const uploadProof = (id: Id, photo: UploadFile, onRelabel: (photo: UploadFile) => void) =>
  uploadDepositProof({ id, attachment: photo }).catch((failure: unknown) => {
    const attachment = relabel(photo, failure);
    if (!attachment) throw failure;
    onRelabel(attachment);
    return uploadDepositProof({ id, attachment });
  });
