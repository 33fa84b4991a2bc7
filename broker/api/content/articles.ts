import type { NewsCategory } from '@/model/content';
import { CATALOGUE, type Instrument } from '../../market/catalogue';
import type { Motif } from '../../pages/pictures';

export const ARTICLE_TYPES = ['Fundamental', 'Teknikal'] as const;

export interface Article {
  id: number;
  title: string;
  category: NewsCategory;
  type: (typeof ARTICLE_TYPES)[number];
  /** Codes of instruments in `CATALOGUE`. */
  products: string[];
  motif: Motif;
  /** Counted back from the first request for news. */
  minutesAgo: number;
  isBreaking?: boolean;
  /** HTML. */
  content: string;
}

export const CATEGORIES = { FOREX: 'Forex', COMMODITY: 'Komoditi', INDEX: 'Index' } as const;

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');
const section = (title: string, ...texts: string[]) => `<h3>${title}</h3>${paragraphs(...texts)}`;
const points = (...texts: string[]) => `<ul>${texts.map((text) => `<li>${text}</li>`).join('')}</ul>`;

const DISCLAIMER = paragraphs(
  '<em>Ulasan ini bukan rekomendasi transaksi. Perdagangan berjangka berisiko tinggi, selalu gunakan stop loss.</em>',
);

const BREAKING: Article = {
  id: 9001,
  title: 'The Fed Tahan Suku Bunga, Emas Menguat dan Dolar Tertekan',
  category: 'Komoditi',
  type: 'Fundamental',
  products: ['XAUUSD', 'EURUSD'],
  motif: 'gold',
  minutesAgo: 25,
  isBreaking: true,
  content:
    paragraphs(
      'Bank sentral Amerika Serikat mempertahankan suku bunga acuannya dan memberi isyarat bahwa pemangkasan masih terbuka bila inflasi terus melandai.',
      'Harga emas menguat setelah pengumuman tersebut, sementara dolar AS melemah terhadap euro dan yen seiring turunnya imbal hasil obligasi.',
    ) +
    section(
      'Nada yang lebih lunak',
      'Dalam pernyataannya, komite menilai pasar tenaga kerja sudah lebih seimbang dan tidak lagi menjadi sumber tekanan harga. Dua anggota bahkan memilih pemangkasan segera, perbedaan suara yang pertama sejak awal tahun.',
      'Suku bunga yang lebih rendah mengurangi biaya memegang emas, yang tidak memberi imbal hasil. Pembelian oleh bank-bank sentral Asia ikut menopang permintaan.',
    ) +
    section(
      'Yang perlu dicermati',
      'Pelaku pasar kini menanti tiga hal untuk membaca arah kebijakan berikutnya:',
    ) +
    points(
      'Data tenaga kerja pada hari Jumat',
      'Inflasi konsumen pekan depan',
      'Risalah rapat, tiga pekan lagi',
    ) +
    DISCLAIMER,
};

/** What moves each kind of market: a cause for the headline, and its story. */
const DRIVERS: Record<Instrument['type'], [cause: string, story: string][]> = {
  FOREX: [
    [
      'Jelang Rilis Data Inflasi',
      'Pelaku pasar menata ulang posisi menjelang data inflasi, yang akan menentukan seberapa cepat bank sentral dapat melonggarkan kebijakannya.',
    ],
    [
      'Usai Pidato Pejabat Bank Sentral',
      'Pejabat bank sentral menegaskan bahwa keputusan suku bunga akan diambil dari rapat ke rapat, dan pasar mengubah perkiraannya untuk kuartal depan.',
    ],
    [
      'Setelah Data Tenaga Kerja',
      'Pertumbuhan lapangan kerja meleset dari perkiraan ekonom, sehingga selisih imbal hasil obligasi kedua negara bergeser cukup tajam.',
    ],
  ],
  COMMODITY: [
    [
      'di Tengah Ketegangan Geopolitik',
      'Perkembangan di Timur Tengah kembali menjadi perhatian, karena dapat mengganggu jalur pengiriman dan mengubah minat pada aset aman.',
    ],
    [
      'Seiring Prospek Permintaan China',
      'Data manufaktur terbaru dari China, konsumen komoditas terbesar dunia, membuat analis meninjau kembali perkiraan permintaan tahun ini.',
    ],
    [
      'Mengikuti Pergerakan Dolar AS',
      'Komoditas dihargai dalam dolar AS, sehingga setiap pergerakan mata uang itu langsung terasa bagi pembeli dari negara lain.',
    ],
  ],
  INDEX: [
    [
      'di Musim Laporan Keuangan',
      'Investor mencerna laporan kuartalan sejumlah emiten besar, dengan perhatian utama pada proyeksi laba hingga akhir tahun.',
    ],
    [
      'Dipimpin Saham Teknologi',
      'Saham produsen cip dan perangkat lunak menjadi penggerak utama, dengan nilai transaksi di atas rata-rata sebulan terakhir.',
    ],
    [
      'Saat Imbal Hasil Bergejolak',
      'Perubahan imbal hasil obligasi sepuluh tahun mendorong manajer investasi menyeimbangkan kembali portofolio mereka.',
    ],
  ],
};

const MOVES = ['Menguat', 'Tertekan', 'Berbalik Naik', 'Melemah Tipis'];
const MOODS = [
  'lebih ramai diperdagangkan sejak pembukaan sesi Eropa. Pergerakannya masih dalam kisaran sepekan terakhir, sehingga belum cukup untuk mengubah tren jangka menengah.',
  'bergerak tenang selama sesi Asia, lalu berbalik arah saat London dibuka. Banyak trader menutup posisinya sebelum akhir pekan.',
  'mengawali hari dengan selisih harga yang lebar. Setelah itu pembeli dan penjual sama kuat, dan pasar menunggu pemicu berikutnya.',
];
const AGENDAS = [
  ['Indeks manajer pembelian sektor jasa', 'Klaim tunjangan pengangguran AS', 'Keyakinan konsumen'],
  ['Inflasi produsen', 'Penjualan ritel AS', 'Pidato gubernur bank sentral'],
  ['Neraca perdagangan China', 'Persediaan minyak mingguan', 'Produksi industri zona euro'],
];
const PATTERNS = [
  'Menguji Resistance Mingguan',
  'Tertahan di Bawah MA 50',
  'Memantul dari Area Support',
  'Membentuk Pola Double Top',
];

const fundamental = ({ name, type }: Instrument, turn: number) => {
  const move = MOVES[turn % MOVES.length]!;
  const [cause, story] = DRIVERS[type][turn % 3]!;
  return {
    title: `${name} ${move} ${cause}`,
    content:
      paragraphs(`${name} ${move.toLowerCase()} pada perdagangan hari ini. ${story}`) +
      section('Sentimen pasar', `${name} ${MOODS[turn % MOODS.length]}`, DRIVERS[type][(turn + 1) % 3]![1]) +
      section('Agenda berikutnya', 'Volatilitas dapat meningkat di sekitar rilis berikut:') +
      points(...AGENDAS[turn % AGENDAS.length]!) +
      DISCLAIMER,
  };
};

const inSentence = (pattern: string) => pattern.toLowerCase().replace('ma 50', 'MA 50');

const technical = ({ name }: Instrument, turn: number) => {
  const pattern = PATTERNS[turn % PATTERNS.length]!;
  const [side, zone, level] =
    turn % 2 ? ['penjual', 'di bawah', 'support'] : ['pembeli', 'di atas', 'resistance'];
  return {
    title: `Analisis ${name}: Harga ${pattern}`,
    content:
      paragraphs(
        `Pada grafik empat jam, ${name} ${inSentence(pattern)}. Selama harga bertahan ${zone} pivot harian, ${side} masih memegang kendali.`,
      ) +
      section('Indikator', 'Tiga indikator utama memberi gambaran yang searah:') +
      points(
        `<strong>RSI</strong> berada ${zone} level 50`,
        `<strong>MACD</strong> bergerak ${zone} garis sinyal`,
        '<strong>ATR</strong> naik, tanda kisaran harian melebar',
      ) +
      section(
        'Skenario',
        `Penutupan candle yang menembus ${level} terdekat membuka ruang menuju ${level} berikutnya. Bila gagal, harga berpeluang kembali ke pivot dan bergerak mendatar hingga sesi Amerika.`,
      ) +
      DISCLAIMER,
  };
};

const motifOf = ({ type, base }: Instrument): Motif =>
  type === 'FOREX' ? 'currencies' : type === 'INDEX' ? 'indices' : base.startsWith('X') ? 'gold' : 'oil';

/** The most traded products are written about every day, the others in turn. */
const POPULAR = ['EURUSD', 'XAUUSD', 'NQ', 'GBPUSD', 'CLS10', 'USDJPY', 'HK'];

const report = (index: number): Article => {
  const turn = Math.floor(index / 2);
  const instrument =
    index % 2
      ? CATALOGUE[(turn * 13) % CATALOGUE.length]!
      : CATALOGUE.find(({ code }) => code === POPULAR[turn % POPULAR.length])!;
  const isTechnical = index % 5 === 1 || index % 5 === 4;
  return {
    id: BREAKING.id - 1 - index,
    category: CATEGORIES[instrument.type],
    type: isTechnical ? 'Teknikal' : 'Fundamental',
    products: [instrument.code],
    motif: motifOf(instrument),
    minutesAgo: 70 + index * 97,
    ...(isTechnical ? technical : fundamental)(instrument, turn),
  };
};

/** The news desk's articles, newest first. */
export const ARTICLES = [BREAKING, ...Array.from({ length: 319 }, (_, index) => report(index))];
