export const DEPARTMENTS = [
  {
    id: 1,
    label: 'Customer Service',
    subject: ['Informasi Akun', 'Perubahan Data', 'Program dan Promo', 'Lainnya'],
    answer:
      'Terima kasih telah menghubungi QIVA. Permintaan Anda sudah kami periksa dan tindak lanjuti. Silakan balas tiket ini bila masih ada pertanyaan.',
  },
  {
    id: 2,
    label: 'Finance',
    subject: ['Deposit Belum Masuk', 'Penarikan Dana', 'Overbook', 'Rekening Bank'],
    answer:
      'Transaksi Anda sudah kami cocokkan dengan mutasi bank. Dana diproses paling lambat satu hari kerja, dan statusnya dapat dilihat pada halaman riwayat.',
  },
  {
    id: 3,
    label: 'Dealing',
    subject: ['Eksekusi Order', 'Swap dan Komisi', 'Margin Call dan Stop Out'],
    answer:
      'Kami telah memeriksa jurnal server untuk akun Anda. Transaksi tersebut dijalankan sesuai harga pasar dan spesifikasi kontrak yang berlaku.',
  },
  {
    id: 4,
    label: 'IT Support',
    subject: ['Kendala Aplikasi', 'Kendala Login', 'Notifikasi'],
    answer:
      'Mohon maaf atas kendalanya. Silakan perbarui aplikasi ke versi terbaru lalu masuk kembali. Bila masih terjadi, kirimkan tangkapan layarnya kepada kami.',
  },
];

export type Department = (typeof DEPARTMENTS)[number];

/** The past tickets of a client with a live account, the newest first. */
export const PAST_TICKETS: [
  daysAgo: number,
  subject: string,
  status: 1 | 2 | 3,
  message: string,
  answer?: string,
][] = [
  [
    0.2,
    'Notifikasi',
    1,
    'Sejak kemarin saya tidak menerima notifikasi trading signal, padahal sudah diaktifkan.',
  ],
  [
    2,
    'Deposit Belum Masuk',
    2,
    'Saya transfer Rp15.000.000 pukul 09.15 WIB, tetapi saldo belum bertambah. Mohon dicek.',
  ],
  [
    6,
    'Swap dan Komisi',
    2,
    'Mengapa swap posisi Gold saya pada hari Rabu tiga kali lebih besar?',
    'Swap hari Rabu dihitung tiga kali karena mencakup akhir pekan.',
  ],
  [
    13,
    'Perubahan Data',
    3,
    'Saya baru pindah rumah. Dokumen apa yang diperlukan untuk mengganti alamat?',
    'Silakan kirim foto KTP dengan alamat baru, atau tagihan listrik tiga bulan terakhir atas nama Anda.',
  ],
  [
    27,
    'Penarikan Dana',
    3,
    'Berapa lama penarikan dana yang diajukan Jumat sore sampai ke rekening?',
    'Permintaan setelah pukul 11.00 WIB hari Jumat diproses hari Senin.',
  ],
  [
    41,
    'Eksekusi Order',
    3,
    'Stop loss EURUSD saya tereksekusi 3 pip dari harga yang dipasang saat rilis data.',
    'Saat rilis data, harga dapat melompati level stop loss. Order Anda dijalankan pada harga pertama yang tersedia.',
  ],
  [
    66,
    'Kendala Login',
    3,
    'Saya tidak bisa masuk dengan sidik jari setelah mengganti ponsel.',
    'Sidik jari hanya berlaku di ponsel tempat Anda mengaktifkannya. Masuk dengan PIN, lalu aktifkan kembali di Pengaturan.',
  ],
  [
    90,
    'Program dan Promo',
    3,
    'Apakah poin QIVA Rewards dari dua Akun Live saya digabungkan?',
    'Ya, poin dari semua Akun Live Anda digabungkan.',
  ],
];
