import { useState } from 'react';
import type { UploadFile } from '@/model/api';
import { eKycGetNotifStore } from '@/services/api/documents';
import { useSubmit } from '@/services/hooks';
import { type ParamsOf, reset, useParams } from '@/services/navigation';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Page } from '@/ui/page/Page';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { choosePhoto, DocumentsHeading, DocumentTile } from './DocumentTile';

const TILES = [
  { field: 'file_upload_identity', document: 'ktp' },
  { field: 'file_upload_npwp', document: 'npwp' },
] as const;

const SENT_TEXT =
  'Tim kami sedang mengecek ulang foto dokumen Anda. Mohon menunggu email dari kami untuk mengetahui status pembukaan akun referral Anda.';

/** Sends the photos that a notification of the back office asks for again. */
export default function ReferralDocuments() {
  const params = useParams<'referralDocuments'>();
  // A link can bring another request to the open page, which mustn't inherit this one's photos.
  return <Photos key={params.attributesData?.id} {...params} />;
}

const Photos = ({ documents, data, attributesData }: Partial<ParamsOf<'referralDocuments'>>) => {
  const [photos, setPhotos] = useState<Record<string, UploadFile>>({});
  const [send, isSubmitting] = useSubmit(eKycGetNotifStore, {
    // Closed afterwards, since the notification would ask for the photos again.
    flow: ['NotificationDetail', 'referralDocuments'],
    unseenText: 'Foto Ulang Dokumen Berhasil',
    onDone: () => reset('SuksesReupload', { desc: SENT_TEXT }),
  });
  if (!documents || !data || !attributesData)
    return <NoResultContent image="noTickets" title="Tidak Ada Dokumen yang Perlu Diunggah" />;

  const tiles = TILES.filter(({ field }) => documents.includes(field));
  const { kyc_task_id, referral_id, pending_type } = data;
  return (
    <Page
      bar={
        <SubmitButton
          label="Kirim"
          isReady={tiles.length > 0 && tiles.every(({ field }) => photos[field])}
          isSubmitting={isSubmitting}
          onPress={() =>
            void send({ kyc_task_id, referral_id, pending_type, ...photos }, { id: attributesData.id })
          }
        />
      }
    >
      <DocumentsHeading />
      {tiles.map(({ field, document }) => (
        <DocumentTile
          key={field}
          document={document}
          hasPhoto={!!photos[field]}
          onPress={() => choosePhoto((photo) => setPhotos((before) => ({ ...before, [field]: photo })))}
        />
      ))}
    </Page>
  );
};
