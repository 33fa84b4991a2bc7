import { accepts, oneOf, text } from '../../http/fields';
import { open } from '../../http/operations';
import { Refusal } from '../../refusal';
import { depositGuide } from '../deposit/guide';

const DISCLAIMER =
  'Transaksi yang dilakukan dengan One Click Trading langsung diteruskan ke pasar tanpa konfirmasi lebih lanjut. ' +
  'Pastikan produk, jumlah lot, dan harga sudah benar sebelum Anda mengirimkan order.';

const DISCLAIMER_CHECKBOX =
  ' Jika Anda mencentang “Jangan tampilkan ini lagi”, order berikutnya langsung dikirim tanpa konfirmasi.';

const texts: Record<string, (origin: string) => object> = {
  disclaimer: () => ({ disclaimer: { description: { id: DISCLAIMER + DISCLAIMER_CHECKBOX } } }),
  one_click_agreement: () => ({ id: { content: `<h3>One Click Trading</h3><p>${DISCLAIMER}</p>` } }),
  how_to_deposit: (origin) => ({ how_to_deposit: depositGuide(origin) }),
  'wp-video': (origin) => ({ video_url: `${origin}/files/uploads/videos/wakil-pialang.mp4` }),
  terms_and_conditions: (origin) => ({ url: `${origin}/site/terms-and-conditions` }),
};

export const appConfig = open({
  'GET /v3/config': accepts(
    { query: { type: text, _content_for: oneOf('mobile').optional(), account: text.optional() } },
    ({ query, origin }) => {
      const content = texts[query.type];
      if (!content) throw new Refusal('Konfigurasi tidak ditemukan.', {}, 404);
      return content(origin);
    },
  ),

  'GET /v3/config/check-maintenance': () => ({ is_maintenance: 0 }),

  'GET /v3/config/mobile-check-version': ({ origin }) => ({
    current_version: '1.0.0',
    android_update_url: `${origin}/stores/google`,
    huawei_update_url: `${origin}/stores/huawei`,
    ios_update_url: `${origin}/stores/apple`,
  }),
});
