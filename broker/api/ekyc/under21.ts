import { accepts } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { html } from '../../pages/html';
import { photoGuidePath } from '../../pages/photoGuides';
import { refuseUnless } from '../../refusal';
import { applicationOf, isUnder21 } from './application';

const DOCUMENTS = {
  ktp_orang_tua_wali: 'Foto Identitas Orang Tua/Wali',
  document_other_1: 'Foto Kartu Keluarga',
};

/** What an applicant under 21 needs from a parent or guardian. */
export const under21 = signedIn({
  'GET /v3/ekyc/upload-under21-attributes': ({ client, origin }) => ({
    attributes: Object.entries(DOCUMENTS).map(([attribute, label]) => {
      const path = applicationOf(client).documents[attribute];
      const icon_png_3x =
        origin + photoGuidePath(attribute === 'document_other_1' ? 'family' : 'identity', 'icon');
      return {
        attribute,
        label,
        value: path ? origin + path : '',
        is_required: true,
        model: 'ktp',
        icon_png_3x,
      };
    }),
  }),

  'POST /v3/ekyc/parent-statement-store': accepts({ json: {} }, ({ client }) => {
    const { answers } = applicationOf(client);
    refuseUnless(isUnder21(answers), 'Pernyataan orang tua hanya untuk calon Nasabah di bawah 21 tahun.');
    const statement = html`<div>
      Saya, <b>${String(answers.full_name)}</b>, menyatakan bahwa orang tua atau wali saya:
      <ul>
        <li>mengetahui dan menyetujui pembukaan Akun Live atas nama saya;</li>
        <li>memahami bahwa perdagangan berjangka dapat menimbulkan kerugian atas seluruh dana;</li>
        <li>bersedia dihubungi oleh Wakil Pialang QIVA untuk verifikasi.</li>
      </ul>
    </div>`;
    return { content_html: { id: statement.markup } };
  }),
});
