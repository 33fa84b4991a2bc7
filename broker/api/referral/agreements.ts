import type { ReferralAgreement } from '@/model/referral';
import { html } from '../../pages/html';

/** In an article's plain text, the app expects the title to fill `width` characters. */
type Article = [title: string, width: number, text: string];

const COOPERATION: Article[] = [
  ['Ruang Lingkup', 35, 'Referral memperkenalkan calon Nasabah kepada QIVA.'],
  ['Kedudukan', 15, 'Referral adalah mitra mandiri, bukan karyawan atau wakil QIVA.'],
  ['Hak dan Kewajiban', 23, 'Referral berhak atas komisi, dan wajib memberi keterangan yang benar.'],
  ['Larangan', 15, 'Referral tidak menerima dana dan tidak bertransaksi untuk Nasabah.'],
  ['Komisi', 6, 'Komisi dihitung dari setiap lot yang ditutup oleh Nasabah.'],
  ['Pembayaran', 15, 'Komisi dibayarkan ke rekening atas nama Referral.'],
  ['Markup', 16, 'Setiap markup harus diketahui Nasabah sebelum bertransaksi.'],
  ['Pajak', 6, 'Pajak dipotong dari komisi menurut peraturan yang berlaku.'],
  ['Kerahasiaan', 16, 'Data Nasabah tidak boleh diteruskan kepada pihak lain.'],
  ['Materi Promosi', 17, 'Materi promosi harus disetujui QIVA lebih dahulu.'],
  ['Merek', 15, 'Nama dan logo QIVA tetap milik QIVA.'],
  ['Jangka Waktu', 17, 'Perjanjian berlaku satu tahun dan diperpanjang dengan sendirinya.'],
  ['Pengakhiran', 15, 'Setiap pihak dapat mengakhirinya dengan pemberitahuan 30 hari.'],
  ['Sanksi', 15, 'Pelanggaran dapat mengakibatkan akun Referral dinonaktifkan.'],
  ['Keadaan Kahar', 15, 'Kewajiban ditangguhkan selama keadaan kahar berlangsung.'],
  ['Pemberitahuan', 15, 'Pemberitahuan dikirim ke alamat email yang terdaftar.'],
  ['Perubahan', 15, 'Perubahan diumumkan paling lambat 14 hari sebelum berlaku.'],
  ['Perselisihan', 15, 'Perselisihan diselesaikan lebih dahulu secara musyawarah.'],
  ['Penutup', 8, 'Perjanjian ini tunduk pada hukum Republik Indonesia.'],
];

const TERMS: Article[] = [
  ['Peserta', 35, 'Peserta berusia sekurang-kurangnya 18 tahun.'],
  ['Pendaftaran', 35, 'Data dan dokumen yang dikirim harus benar dan masih berlaku.'],
  ['Link Referral', 45, 'Nasabah tercatat pada Referral yang linknya dipakai untuk mendaftar.'],
  ['Akun Sendiri', 20, 'Transaksi pada akun sendiri tidak menghasilkan komisi.'],
  ['Janji Keuntungan', 25, 'Referral tidak boleh menjanjikan keuntungan.'],
  ['Keaktifan', 10, 'Akun tanpa kegiatan selama enam bulan dapat dinonaktifkan.'],
  ['Lainnya', 7, 'Hal lain diatur dalam Perjanjian Kerja Sama Referral.'],
];

const statement = (...declarations: string[]) => [
  'Dengan ini saya menyatakan bahwa:',
  ...declarations,
  'Pernyataan ini saya buat dengan sadar dan tanpa paksaan.',
  'Pernyataan ini berlaku selama saya menjadi Referral QIVA.',
];

const row = (label: string, value: string) =>
  `<tr><td style="width:40%;">${label}</td><td style="width:1%;">:</td><td>${value}</td></tr>`;
const table = (...rows: string[]) => `<table><tbody>${rows.join('')}</tbody></table>`;
const SIGNER = table(
  row('Nama Lengkap', '{name}'),
  row('Jenis Identitas', '{tipe_identitas}'),
  row('No. Identitas', '{no_identitas}'),
  row('Alamat', '{alamat}'),
  row('Jabatan', '{jabatan}'),
);
const SIGNATURE = table(
  row('Menerima', '{yes_no}'),
  row('Oleh', '{nama_lengkap}'),
  row('Tanggal', '{time_agreement}'),
);

const document = (label: string, text: string) =>
  `<h3>${label}</h3><p>Yang bertanda tangan di bawah ini:</p>${SIGNER}${text}<hr>${SIGNATURE}`;

const ofArticles = (agreement_code: string, label: string, articles: Article[]): ReferralAgreement => {
  const introduction = 'Referral dan QIVA menyepakati ketentuan berikut.';
  const items = articles.map(([title, , text]) => html`<li><strong>${title}.</strong> ${text}</li>`);
  return {
    agreement_code,
    label,
    body: document(
      label,
      html`<p>${introduction}</p>
        <ol>
          ${items}
        </ol>`.markup,
    ),
    body_bohay: [
      introduction,
      ...articles.map(
        ([title, width, text], index) =>
          `Pasal ${String(index + 1).padEnd(2)} ${title.padEnd(width)}\n${text}`,
      ),
    ],
  };
};

const ofParagraphs = (agreement_code: string, label: string, paragraphs: string[]): ReferralAgreement => ({
  agreement_code,
  label,
  body: document(label, paragraphs.map((text) => `<p>${text}</p>`).join('')),
  body_bohay: paragraphs,
});

/** In the order of the application's pages. The page with plain texts shows the first three in reverse. */
export const AGREEMENTS = [
  ofArticles('referral-agreement', 'Perjanjian Kerja Sama Referral', COOPERATION),
  ofParagraphs(
    'referral-statement-as-company',
    'Pernyataan Tidak Mewakili Perusahaan',
    statement(
      'Saya tidak akan mengaku sebagai wakil QIVA.',
      'Saya tidak akan membuka kantor atas nama QIVA.',
      'Saya tidak akan membuat perjanjian atas nama QIVA.',
      'Saya tidak akan menerima dana dari Nasabah.',
    ),
  ),
  ofArticles('referral-terms-condition', 'Syarat dan Ketentuan Referral', TERMS),
  ofParagraphs(
    'referral-statement-as-employee',
    'Pernyataan Bukan Karyawan',
    statement(
      'Saya bukan karyawan QIVA.',
      'Saya bukan karyawan pialang berjangka lain.',
      'Saya bukan pegawai BAPPEBTI, bursa, atau lembaga kliring.',
      'Saya tidak berhak atas gaji atau tunjangan dari QIVA.',
    ),
  ),
];
