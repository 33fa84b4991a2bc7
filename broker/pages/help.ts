import { html } from './html';
import { page } from './page';

const HOME = '/help/hc/id';

const ARTICLES: Record<string, [topic: string, title: string, intro: string, ...steps: string[]]> = {
  'buka-akun-live': [
    'Akun',
    'Bagaimana cara membuka Akun Live?',
    'Siapkan KTP, NPWP atau Kartu Keluarga, dan nomor rekening Anda. Pendaftaran memerlukan sekitar sepuluh menit.',
    'Buka tab Lainnya, lalu pilih Buka Akun Live.',
    'Unggah foto dokumen dan isi formulir.',
    'Setujui perjanjian, lalu tunggu verifikasi dari kami.',
  ],
  'reset-password': [
    'Akun',
    'Saya tidak menerima email reset password',
    'Email biasanya tiba dalam lima menit.',
    'Periksa folder Spam dan Promosi.',
    'Pastikan alamat email sama dengan yang terdaftar di QIVA.',
    'Kirim ulang permintaan dari halaman Lupa Password.',
  ],
  deposit: [
    'Dana',
    'Bagaimana cara melakukan deposit?',
    'Deposit dapat dilakukan melalui Virtual Account, Transfer Manual atau E-Wallet.',
    'Pilih Akun Live, lalu tekan Deposit di tab Lainnya.',
    'Pilih metode dan masukkan jumlahnya.',
    'Selesaikan pembayaran dari rekening atas nama Anda sendiri.',
  ],
  'tarik-dana': [
    'Dana',
    'Berapa lama penarikan dana diproses?',
    'Permintaan sebelum pukul 11.00 WIB diproses pada hari kerja yang sama.',
    'Tekan Tarik Dana di tab Lainnya.',
    'Pilih rekening tujuan dan masukkan jumlahnya.',
    'Konfirmasi dengan PIN Anda.',
  ],
  'margin-call': [
    'Trading',
    'Apa yang harus dilakukan saat margin call?',
    'Margin call adalah peringatan bahwa equity Anda mendekati margin yang terpakai.',
    'Periksa Margin Level pada Rangkuman Akun.',
    'Tutup sebagian posisi, atau tambah dana.',
    'Pasang stop loss pada posisi yang masih terbuka.',
  ],
  '5291405501847': [
    'Aplikasi',
    'Saya tidak menerima push notifikasi',
    'Notifikasi perlu diizinkan di ponsel dan di aplikasi.',
    'Izinkan notifikasi QIVA pada pengaturan ponsel.',
    'Kecualikan QIVA dari mode hemat baterai.',
    'Aktifkan jenis notifikasinya di Pengaturan, Notifikasi Push.',
  ],
};

const articles = Object.entries(ARTICLES).map(([slug, [topic, title, intro, ...steps]]) => ({
  path: `${HOME}/articles/${slug}`,
  topic,
  title,
  intro,
  steps,
}));

const topics = [...new Set(articles.map(({ topic }) => topic))].map(
  (topic) =>
    html`<h2>${topic}</h2>
      ${articles
        .filter((article) => article.topic === topic)
        .map(
          ({ path, title }) =>
            html`<a
              class="card"
              style="display: block; margin: 8px 0; padding: 12px 16px; text-decoration: none"
              href="${path}"
              >${title}</a
            >`,
        )}`,
);

const article = ({ title, intro, steps }: (typeof articles)[number]) =>
  page(
    title,
    html`<p>${intro}</p>
      <ol>
        ${steps.map((step) => html`<li>${step}</li>`)}
      </ol>
      <a class="button secondary" href="${HOME}">Semua artikel</a>`,
  );

const socialAccount = (name: string) =>
  page(`QIVA di ${name}`, html`<p>Analisis pasar harian, edukasi trading dan kabar promo dari QIVA.</p>`);

/** The support centre, and stand-ins for the broker's social-media accounts. */
export const helpPages: Record<string, string> = {
  [HOME]: page(
    'Ada yang bisa kami bantu?',
    html`<p class="note">Tidak menemukan jawabannya? Buat tiket dari tab Lainnya.</p>
      ${topics}`,
  ),
  ...Object.fromEntries(articles.map((one) => [one.path, article(one)])),
  ...Object.fromEntries(
    ['Instagram', 'YouTube', 'Facebook', 'Twitter'].map((name) => [
      `/social/${name.toLowerCase()}`,
      socialAccount(name),
    ]),
  ),
};
