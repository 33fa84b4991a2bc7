import type { Motif } from '../../pages/pictures';

export const LEVELS = ['Beginner', 'Intermediate', 'Advance'];

export interface Video {
  id: number;
  courseId: number;
  title: string;
  text: string;
  minutes: number;
  motif: Motif;
}

type Lesson = [title: string, text: string];

const course = (id: number, level: number, title: string, motif: Motif, lessons: Lesson[]) => ({
  ...{ id, level, title, motif },
  videos: lessons.map(([name, text], index): Video => ({
    id: id * 100 + index + 1,
    courseId: id,
    title: name,
    text,
    minutes: 4 + ((id * 3 + index * 5) % 9),
    motif,
  })),
});

/** Levels count from 1. */
export const COURSES = [
  course(1, 1, 'Dasar-Dasar Trading Forex', 'currencies', [
    [
      'Apa Itu Trading Forex?',
      'Mata uang selalu diperdagangkan berpasangan. Kenali pelaku pasarnya, jam perdagangannya, dan dari mana untung dan rugi berasal.',
    ],
    [
      'Membaca Harga Bid dan Ask',
      'Anda menjual di harga bid dan membeli di harga ask. Selisih keduanya, spread, adalah biaya pertama setiap transaksi.',
    ],
    [
      'Lot, Pip, dan Nilai Kontrak',
      'Satu lot standar bernilai 100.000 unit mata uang dasar. Pelajari cara menghitung nilai satu pip untuk ukuran transaksi Anda.',
    ],
    [
      'Leverage dan Margin',
      'Leverage memperbesar untung dan rugi sekaligus. Pahami margin, free margin, dan kapan margin call terjadi.',
    ],
  ]),
  course(2, 1, 'Mengenal Trading Emas', 'gold', [
    [
      'Mengapa Emas Menjadi Aset Aman',
      'Saat ketidakpastian meningkat, investor mencari emas. Lihat bagaimana harganya bergerak pada beberapa krisis terakhir.',
    ],
    [
      'Emas, Dolar, dan Suku Bunga',
      'Emas tidak memberi bunga, sehingga harganya peka terhadap imbal hasil obligasi dan kekuatan dolar AS.',
    ],
    [
      'Waktu Terbaik Trading Emas',
      'Pergerakan terbesar terjadi saat sesi London dan New York bertemu, sekitar pukul 19.00 hingga 23.00 WIB.',
    ],
  ]),
  course(3, 1, 'Manajemen Risiko untuk Pemula', 'education', [
    [
      'Aturan Risiko Dua Persen',
      'Batasi kerugian setiap transaksi, agar serangkaian kekalahan tidak menghabiskan modal Anda.',
    ],
    [
      'Menentukan Stop Loss',
      'Letakkan stop loss di tempat analisis Anda terbukti salah, lalu sesuaikan lot dengan jaraknya.',
    ],
    [
      'Rasio Risiko dan Imbalan',
      'Dengan rasio satu banding dua, Anda tidak perlu benar pada separuh transaksi untuk tetap bertahan.',
    ],
  ]),
  course(4, 2, 'Analisis Teknikal', 'indices', [
    [
      'Support dan Resistance',
      'Temukan level tempat harga berulang kali berbalik, dan bedakan penembusan yang sah dari yang palsu.',
    ],
    [
      'Pola Candlestick',
      'Pin bar, engulfing, dan doji menceritakan siapa yang memegang kendali, terutama di level penting.',
    ],
    [
      'Trading dengan Moving Average',
      'Gunakan MA 50 dan MA 200 untuk membaca arah tren dan mencari titik masuk saat koreksi.',
    ],
    [
      'Indikator RSI dan MACD',
      'Ukur momentum dan kenali divergensi, tanda awal bahwa sebuah tren mulai kehabisan tenaga.',
    ],
    [
      'Fibonacci Retracement',
      'Tarik Fibonacci dari ayunan harga terakhir untuk memperkirakan di mana koreksi berakhir.',
    ],
  ]),
  course(5, 2, 'Analisis Fundamental', 'oil', [
    [
      'Membaca Kalender Ekonomi',
      'Pasar bergerak karena selisih antara angka aktual dan perkiraan, bukan karena angkanya sendiri.',
    ],
    [
      'Kebijakan Bank Sentral',
      'Pelajari arti hawkish dan dovish, serta pengaruh selisih suku bunga pada pasangan mata uang.',
    ],
    [
      'Pasokan dan Harga Minyak',
      'Laporan persediaan mingguan dan kuota negara produsen adalah dua penggerak utama harga minyak.',
    ],
  ]),
  course(6, 3, 'Strategi dan Psikologi Trading', 'trophy', [
    [
      'Strategi Trading Breakout',
      'Masuk saat harga keluar dari konsolidasi, dengan pending order dan batas risiko yang sudah ditetapkan.',
    ],
    [
      'Analisis Multi Time Frame',
      'Tentukan arah di grafik harian, level di grafik empat jam, dan titik masuk di grafik lima belas menit.',
    ],
    [
      'Menulis Jurnal Trading',
      'Catat alasan, hasil, dan perasaan pada setiap transaksi, lalu temukan kebiasaan yang merugikan Anda.',
    ],
  ]),
];

const TUTORIAL_TITLES: [topic: string, motif: Motif, titles: string[]][] = [
  [
    'Akun',
    'education',
    [
      'Membuka Akun Live',
      'Top Up Akun Demo',
      'Berpindah Akun',
      'Mengganti PIN',
      'Reset Password MetaTrader',
      'Mengajukan Free Swap',
    ],
  ],
  [
    'Deposit dan Penarikan',
    'gold',
    [
      'Deposit dengan Virtual Account',
      'Deposit dengan E-Wallet',
      'Deposit dengan Transfer Bank',
      'Menarik Dana',
      'Overbook Antar Akun',
      'Menambah Rekening Bank',
    ],
  ],
  [
    'Trading',
    'currencies',
    [
      'Membuka Order Pertama',
      'Memasang Pending Order',
      'Mengatur Stop Loss dan Take Profit',
      'Menutup Sebagian Posisi',
      'Mengaktifkan One Click Trading',
      'Mengikuti Trading Signal',
    ],
  ],
  [
    'Grafik',
    'indices',
    [
      'Mengganti Time Frame',
      'Menambah Indikator',
      'Menggambar Garis Tren',
      'Menggeser Stop Loss di Grafik',
      'Membuka Grafik Layar Penuh',
    ],
  ],
  [
    'Rewards dan Referral',
    'gift',
    ['Mengumpulkan Poin Rewards', 'Menukar Poin dengan Hadiah', 'Mengundang Teman'],
  ],
];

export const TOPICS = TUTORIAL_TITLES.map(([name], index) => ({ id: index + 1, name }));

const TUTORIAL_COURSE = 90;

export const TUTORIALS = TUTORIAL_TITLES.flatMap(([topic, motif, titles], topicIndex) =>
  titles.map((title, index) => ({
    id: TUTORIAL_COURSE * 100 + topicIndex * 10 + index + 1,
    courseId: TUTORIAL_COURSE,
    title: `Cara ${title}`,
    text: `Panduan singkat di aplikasi QIVA, langkah demi langkah: ${title}.`,
    minutes: 2,
    motif,
    topic,
    topicId: topicIndex + 1,
  })),
);
