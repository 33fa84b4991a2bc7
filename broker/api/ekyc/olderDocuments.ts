import { accepts, file } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { keepUpload } from '../../pages/uploads';
import { applicationOf, isUnder21 } from './application';

const DOCUMENTS = [
  'document_photo',
  'document_identity',
  'document_other_1',
  'ktp_orang_tua_wali',
  'kartu_keluarga',
];

/** The older document step, which sends all photos at once. */
export const olderDocuments = signedIn({
  'GET /v3/live/step1e': ({ client, origin }) => {
    const { answers, documents } = applicationOf(client);
    return {
      attributes: DOCUMENTS.map((attribute) => ({
        attribute,
        file_url: documents[attribute] ? origin + documents[attribute] : '',
      })),
      is_age_under_21: isUnder21(answers),
    };
  },

  'POST /v3/live/step1e-upload': accepts(
    { form: Object.fromEntries(DOCUMENTS.map((attribute) => [attribute, file.optional()])) },
    ({ world, client, body }) => {
      for (const [attribute, photo] of Object.entries(body))
        if (photo) applicationOf(client).documents[attribute] = keepUpload(world, photo);
      return {};
    },
  ),

  'GET /v3/live/step3/attributes': () => ({ attributes: [] }),
});
