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
  id,
  level,
  title,
  motif,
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
      'Satu lot standar bernilai 100,000 unit mata uang dasar. Pelajari cara menghitung nilai satu pip untuk ukuran transaksi Anda.',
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
      'Batasi kerugian setiap transaksi, agar kerugian beruntun tidak menghabiskan modal Anda.',
    ],
    [
      'Menentukan Stop Loss',
      'Letakkan stop loss di level yang membuktikan analisis Anda salah, lalu sesuaikan lot dengan jaraknya.',
    ],
    [
      'Rasio Risiko dan Imbalan',
      'Dengan rasio satu banding dua, Anda tidak perlu benar pada separuh transaksi untuk tetap bertahan.',
    ],
  ]),
  course(4, 2, 'Analisis Teknikal', 'indices', [
    [
      'Support dan Resistance',
      'Temukan level tempat harga berulang kali berbalik, dan bedakan breakout yang valid dari false breakout.',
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

const TUTORIAL_TOPICS: [topic: string, motif: Motif, lessons: Lesson[]][] = [
  [
    'Akun',
    'education',
    [
      ['Membuka Akun Live', 'Siapkan KTP, lalu ikuti pendaftaran sampai selesai.'],
      ['Top Up Akun Demo', 'Isi kembali saldo akun demo Anda, dan teruskan latihan tanpa risiko.'],
      ['Berpindah Akun', 'Pilih akun yang ingin dipakai dari daftar di Beranda.'],
      ['Mengganti PIN', 'Masukkan PIN lama, lalu pilih enam angka yang sulit ditebak.'],
      ['Reset Password MetaTrader', 'Buat password baru untuk masuk ke MetaTrader di komputer Anda.'],
      ['Mengajukan Free Swap', 'Periksa syaratnya, lalu aktifkan Free Swap untuk satu akun.'],
    ],
  ],
  [
    'Deposit dan Penarikan',
    'gold',
    [
      [
        'Deposit dengan Virtual Account',
        'Transfer ke nomor virtual account Anda, dan dana masuk dalam hitungan menit.',
      ],
      ['Deposit dengan E-Wallet', 'Hubungkan e-wallet sekali, lalu bayar langsung dari saldonya.'],
      ['Deposit dengan Transfer Manual', 'Transfer dari rekening sendiri, lalu unggah bukti transfernya.'],
      ['Menarik Dana', 'Pilih rekening tujuan, masukkan jumlahnya, dan konfirmasi dengan PIN.'],
      ['Overbook Antar Akun', 'Pindahkan dana dari satu akun ke akun lain tanpa menariknya dahulu.'],
      ['Menambah Rekening Bank', 'Daftarkan rekening atas nama Anda sendiri untuk penarikan dana.'],
    ],
  ],
  [
    'Trading',
    'currencies',
    [
      ['Membuka Order Pertama', 'Pilih produk, tentukan lot, lalu tekan BUY atau SELL.'],
      ['Memasang Pending Order', 'Tentukan harga yang Anda tunggu, dan order terbuka dengan sendirinya.'],
      [
        'Mengatur Stop Loss dan Take Profit',
        'Batasi kerugian dan kunci keuntungan sebelum Anda meninggalkan layar.',
      ],
      ['Menutup Sebagian Posisi', 'Ambil sebagian keuntungan, dan biarkan sisanya berjalan.'],
      ['Mengaktifkan One Click Trading', 'Kirim order dengan satu ketukan, langsung dari grafik.'],
      ['Mengikuti Trading Signal', 'Baca arah, target, dan batas risikonya sebelum membuka order.'],
    ],
  ],
  [
    'Grafik',
    'indices',
    [
      [
        'Mengganti Time Frame',
        'Lihat gambaran besar di grafik harian, lalu cari titik masuk di grafik yang lebih pendek.',
      ],
      ['Menambah Indikator', 'Pilih indikator dari daftar, dan atur periodenya sesuai gaya Anda.'],
      ['Menggambar Garis Tren', 'Hubungkan dua titik balik harga, lalu geser ujungnya bila perlu.'],
      ['Menggeser Stop Loss di Grafik', 'Tarik garis SL ke level baru, lalu simpan.'],
      ['Membuka Grafik Layar Penuh', 'Putar ponsel Anda untuk melihat lebih banyak candle.'],
    ],
  ],
  [
    'Rewards dan Referral',
    'gift',
    [
      ['Mengumpulkan Poin Rewards', 'Setiap lot yang Anda tutup menambah poin.'],
      ['Menukar Poin dengan Hadiah', 'Pilih hadiah, periksa alamat pengiriman, lalu konfirmasi.'],
      ['Mengundang Teman', 'Bagikan link referral Anda, dan pantau siapa yang mendaftar.'],
    ],
  ],
];

export const TOPICS = TUTORIAL_TOPICS.map(([name], index) => ({ id: index + 1, name }));

const TUTORIAL_COURSE = 90;

export const TUTORIALS = TUTORIAL_TOPICS.flatMap(([topic, motif, lessons], topicIndex) =>
  lessons.map(([title, text], index) => ({
    id: TUTORIAL_COURSE * 100 + topicIndex * 10 + index + 1,
    courseId: TUTORIAL_COURSE,
    title: `Cara ${title}`,
    text,
    minutes: 2,
    motif,
    topic,
    topicId: topicIndex + 1,
  })),
);
