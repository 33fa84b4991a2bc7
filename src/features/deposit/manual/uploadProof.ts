import type { HttpFailure, Id, UploadFile } from '@/model/api';
import { firstError } from '@/pure/replies';
import { uploadDepositProof } from '@/services/api/deposit';

/** The photo with the extension and type that the server asked for, if that was why it refused it. */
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

/** Uploads a transfer proof; once more, relabelled, when the server refuses its type. */
export const uploadProof = (id: Id, photo: UploadFile, onRelabel: (photo: UploadFile) => void) =>
  uploadDepositProof({ id, attachment: photo }).catch((failure: unknown) => {
    const attachment = relabel(photo, failure);
    if (!attachment) throw failure;
    onRelabel(attachment);
    return uploadDepositProof({ id, attachment });
  });
