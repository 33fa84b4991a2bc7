import { useState } from 'react';
import type { UploadFile } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import { formAttributeFinder } from '@/pure/forms';
import { DONE, isDone } from '@/pure/replies';
import {
  getInitialDocumentAttachment,
  getPersetujuanOrangTua,
  uploadDocument,
} from '@/services/api/documents';
import { useLoad, useSubmit } from '@/services/hooks';
import { tracks } from '@/services/navigation/tracks';
import { alertError } from '@/store/overlays';
import { type TextKey, translate } from '@/texts';
import { Attachment } from '@/ui/fields/Attachment';
import type { IllustrationName } from '@/ui/illustrations';
import { Page } from '@/ui/page/Page';
import { PER_CLIENT } from '../form/loadStep';
import { StepFrame } from '../form/StepFrame';
import { StepButtons } from '../parts/StepButtons';
import { openStep } from '../stepRoute';
import { CreateLiveAccountHeader } from './CreateLiveAccountHeader';

interface Tile {
  name: string;
  title: TextKey;
  description: TextKey;
  example: IllustrationName;
  camera?: 'selfie' | 'ktp';
  track?: string;
}

const IDENTITY: Tile[] = [
  {
    name: 'document_photo',
    title: 'FotoDiri',
    description: 'UnggahFoto',
    example: 'exampleSelfie',
    camera: 'selfie',
    track: tracks.fullCddSelfieKtp,
  },
  {
    name: 'document_identity',
    title: 'FotoIdentitas',
    description: 'FotoIdentitasLabel',
    example: 'exampleCard',
    camera: 'ktp',
    track: tracks.fullCddDocument,
  },
];
const ADULT: Tile[] = [
  {
    name: 'document_other_1',
    title: 'DokumenTempatTinggal',
    description: 'DokumenTempatTinggalLabel',
    example: 'exampleDocument',
  },
];
const UNDER_21: Tile[] = [
  {
    name: 'ktp_orang_tua_wali',
    title: 'FotoIdentitasOrangTua',
    description: 'FotoIdentitasOrangTuaDesc',
    example: 'exampleCard',
    camera: 'ktp',
  },
  {
    name: 'kartu_keluarga',
    title: 'KartuKeluarga',
    description: 'KartuKeluargaDesc',
    example: 'exampleDocument',
  },
];

const sendPhotos = async (photos: Record<string, UploadFile>) => {
  if (Object.keys(photos).length === 0) return DONE;
  const reply = await uploadDocument(photos);
  return isDone(reply) ? getPersetujuanOrangTua() : reply;
};

/** The older document step, which sends all new photos at once. */
export const UnggahDokumen = () => (
  <StepFrame load={useLoad(() => getInitialDocumentAttachment(), undefined, PER_CLIENT)}>
    {({ attributes, is_age_under_21 }) => (
      <Tiles attributes={attributes} tiles={[...IDENTITY, ...(is_age_under_21 ? UNDER_21 : ADULT)]} />
    )}
  </StepFrame>
);

const Tiles = ({ attributes, tiles }: { attributes: FormAttribute[]; tiles: Tile[] }) => {
  const [photos, setPhotos] = useState<Record<string, UploadFile>>({});
  const [send, isSubmitting] = useSubmit(sendPhotos, {
    skipOnlineCheck: true,
    onDone: () => openStep('Perjanjian', { typeAccount: 'full' }, { previousScreenName: 'UnggahDokumen' }),
  });
  const heldUrl = (name: string) => formAttributeFinder(attributes, name).file_url ?? '';

  const submit = () => {
    if (tiles.every(({ name }) => photos[name] || heldUrl(name))) void send(photos);
    else alertError('Sebelum lanjut, Anda perlu foto atau upload dokumen yang diminta');
  };

  return (
    <>
      <CreateLiveAccountHeader type="Full Cdd" step={6} breadCrumb="6. Upload Dokumen" />
      <Page bar={<StepButtons isSubmitting={isSubmitting} onPress={submit} />}>
        {tiles.map(({ name, title, description, example, camera, track }) => (
          <Attachment
            key={name}
            isRequired
            isLiveAccount
            title={translate(title)}
            description={translate(description)}
            exampleDrawing={example}
            screenType={camera}
            dataParameter={track ? { track } : null}
            initialUri={heldUrl(name)}
            value={photos[name]}
            onImageChange={(photo) => setPhotos((before) => ({ ...before, [name]: photo }))}
          />
        ))}
      </Page>
    </>
  );
};
