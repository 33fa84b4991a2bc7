import type { DocumentItem } from '@/model/documents';
import { accountsOf, type Client } from '../../clients';
import { accepts, file, InvalidRequest } from '../../http/fields';
import { type ClientCall, signedIn } from '../../http/operations';
import { html } from '../../pages/html';
import { type GuideSubject, photoGuidePath } from '../../pages/photoGuides';
import { keepUpload } from '../../pages/uploads';
import type { World } from '../../world';
import { applicationOf, startedApplication } from './application';
import { FieldRefusal } from './forms';

type Kind = [label: string, description: string, ...subjects: [GuideSubject, ...GuideSubject[]]];

const CITIZEN = {
  document_identity: ['Foto KTP', 'Foto KTP asli Anda yang masih berlaku', 'identity'],
  document_photo: ['Foto Diri Memegang KTP', 'Wajah dan KTP Anda terlihat jelas', 'selfie'],
  document_other_1: [
    'Foto NPWP atau Kartu Keluarga',
    'Salah satu, sebagai dokumen pendukung',
    'tax',
    'family',
  ],
  ktp_orang_tua_wali: ['Foto Identitas Orang Tua/Wali', 'Untuk calon Nasabah di bawah 21 tahun', 'identity'],
  kartu_keluarga: ['Foto Kartu Keluarga', 'Memuat nama Anda dan orang tua atau wali', 'family'],
} satisfies Record<string, Kind>;
export type DocumentName = keyof typeof CITIZEN;

const FOREIGNER: Record<DocumentName, Kind> = {
  ...CITIZEN,
  document_identity: ['Foto Paspor', 'Halaman identitas paspor yang masih berlaku', 'identity'],
  document_photo: ['Foto Diri Memegang Paspor', 'Wajah dan paspor Anda terlihat jelas', 'selfie'],
  document_other_1: ['Foto KITAS', 'KITAS Anda yang masih berlaku', 'tax'],
};

export const SIMPLE_DOCUMENTS: DocumentName[] = ['document_identity', 'document_photo'];
export const FULL_DOCUMENTS: DocumentName[] = [...SIMPLE_DOCUMENTS, 'document_other_1'];

const instructions = (name: DocumentName) =>
  html`<ul>
      <li>Gunakan dokumen <strong>asli</strong>, bukan fotokopi atau tangkapan layar.</li>
      <li>Seluruh bagian dokumen masuk ke dalam bingkai.</li>
      <li>Tulisan terbaca jelas: tidak buram, gelap, atau terkena pantulan cahaya.</li>
      ${name === 'document_photo' ? html`<li>Lepaskan kacamata, masker, dan topi.</li>` : ''}
    </ul>
    ${
      name === 'document_other_1'
        ? html`<div class="card-important-npwp">
            <div class="card-body-important-npwp">Nama pada dokumen harus sama dengan identitas Anda.</div>
          </div>`
        : ''
    }`.markup;

/** A document as the app's cards and its photo guidance need it. */
export const documentAttribute = (origin: string, name: DocumentName, nationality = 1): DocumentItem => {
  const [label, description, ...subjects] = (nationality === 1 ? CITIZEN : FOREIGNER)[name];
  const examples = (form: 'good' | 'bad') =>
    subjects.map((subject) => ({ png_2x: origin + photoGuidePath(subject, form) }));
  return {
    attribute: name,
    title: `btn_${name}`,
    label,
    description,
    value: '',
    is_required: true,
    icon_png_3x: origin + photoGuidePath(subjects[0], 'icon'),
    document_code: name === 'document_other_1' ? 'dokumen-penunjang' : name,
    guideline: {
      title: `Panduan ${label}`,
      content: instructions(name),
      images_valid: examples('good'),
      images_invalid: examples('bad'),
    },
  };
};

export const photoFields = Object.fromEntries(
  Object.keys(CITIZEN).map((name) => [name, file.optional()]),
) as Record<DocumentName, ReturnType<typeof file.optional>>;

export const keepPhoto = (world: World, client: Client, name: string, photo: File) => {
  if (!photo.type.startsWith('image/') || photo.size === 0)
    throw new FieldRefusal(name, 'Foto tidak dapat dibaca, silakan ulangi.');
  startedApplication(client).documents[name] = keepUpload(world, photo);
};

const listed = ({ client, origin }: ClientCall, names: DocumentName[]) => {
  const { documents: stored, nationality_type_id } = applicationOf(client);
  return {
    attributes: names.map((name) => ({
      ...documentAttribute(origin, name, nationality_type_id),
      value: stored[name] ? origin + stored[name] : '',
    })),
  };
};

/** Only a first account can be opened with the simple application. */
export const isSimple = (client: Client) =>
  applicationOf(client).request?.accountType.cdd_type === 'simple_cdd' &&
  accountsOf(client, 'live').length === 0;

export const documents = signedIn({
  'GET /v3/ekyc/upload-attributes': (call) =>
    listed(call, isSimple(call.client) ? SIMPLE_DOCUMENTS : FULL_DOCUMENTS),

  'GET /v3/ekyc/upload-upgrade-attributes': (call) => listed(call, ['document_other_1']),

  'POST /v3/ekyc/upload-store': accepts({ form: photoFields }, ({ world, client, body }) => {
    const [photo, ...others] = Object.entries(body);
    if (!photo?.[1] || others.length)
      throw new InvalidRequest('Invalid request: exactly one photo is expected.');
    keepPhoto(world, client, photo[0], photo[1]);
    return {};
  }),
});
