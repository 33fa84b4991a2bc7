export const tours = {
  skip: 'Lewati',
  bed: 'Informasi dana akun Anda',
  'bed-desc-live':
    'Balance / saldo adalah jumlah dana akun Anda. Equity / ekuitas adalah nilai balance yang ditambah dengan nilai transaksi yang sedang berjalan karena masih ada posisi terbuka / Open Order.',
  'bed-desc-demo':
    'Balance / saldo adalah jumlah dana akun Anda. Equity / ekuitas adalah nilai balance yang ditambah dengan nilai transaksi yang sedang berjalan karena masih ada posisi terbuka / Open Order. Anda dapat mengubah balance Akun Demo sesuai dengan nominal pilihan Anda dengan tombol Ubah Demo Balance.',
  'next-tip': 'Lanjut',
  ql: 'Quick Links',
  'ql-desc': 'Sesuai namanya, berbagai menu penting QIVA dapat Anda akses secara cepat dari sini.',
  ts: 'Trading Signal',
  'ts-desc':
    'Bingung ingin transaksi apa? Trading Signal memberikan informasi potensi pergerakan harga produk forex, komoditi, dan indeks agar Anda dapat menentukan kapan harus membuka posisi, take profit, dan stop loss.',
  tm: 'Top Mover',
  'tm-desc':
    'Top Mover menampilkan produk paling volatil, yaitu produk dengan pergerakan harga terbesar. Biasanya, di sinilah peluang trading berada.',
  sa: 'Ingin pindah akun?',
  'sa-desc':
    'Caranya mudah, cukup klik di sini kemudian pilih Akun Demo atau Akun Live yang ingin Anda gunakan.',
  more: 'Ingin ubah password?',
  'more-desc':
    'Silakan akses menunya dari sini. Anda juga dapat melakukan manajemen akun dan menghubungi Support Center dari sini.',
  finish: 'Selesai',
  iia: 'Informasi dana akun Anda',
  'iia-desc-demo':
    'Balance / saldo adalah jumlah dana akun Anda. Equity / ekuitas adalah nilai balance yang ditambah dengan nilai transaksi yang sedang berjalan karena masih ada posisi terbuka / Open Order. Anda dapat mengembalikan balance Akun Demo menjadi $10,000 dengan cara klik tombol Top Up Demo.',
  'iia-desc-live':
    'Balance / saldo adalah jumlah dana akun Anda. Equity / ekuitas adalah nilai balance yang ditambah dengan nilai transaksi yang sedang berjalan karena masih ada posisi terbuka / Open Order.',
  cla: 'Buka Akun Live',
  'cla-desc':
    'Klik di sini untuk membuka Akun Live dan mulai trading dengan dana riil. Proses pembukaan akun kini lebih simple dan mudah.',
  asm: 'Rangkuman riwayat trading Anda',
  'asm-desc': 'Informasi yang tertera dapat Anda gunakan untuk menyusun trade plan berikutnya.',
  bnf: 'Program Promosi',
  'bnf-desc': 'Dapatkan berbagai keuntungan menarik dengan mengikuti program QIVA, di sini.',
  ep: 'Ada data diri yang perlu diubah?',
  'ep-desc': 'Silakan klik di sini untuk mengubah profil Anda.',
  al: 'Informasi seluruh akun Anda',
  'al-desc': 'Apabila Anda ingin melakukan manajemen akun, silakan klik menu tiga titik.',
  'bi-onboarding': 'Informasi rekening bank Anda',
  'bi-onboarding-desc': 'Anda juga dapat menambah dan menghapus rekening bank dari halaman ini.',
  'hl-onboarding': 'Butuh bantuan seputar trading?',
  'hl-onboarding-desc':
    'Halaman FAQ merangkum solusi untuk berbagai kendala yang sering terjadi. Jika belum menemukan jawabannya, silakan hubungi Support Center.',
  as: 'Ingin lihat semua Signal terbaru?',
  'as-desc':
    'Di sini Anda dapat melihat seluruh Signal terbaru agar Anda selalu tahu peluang trading terkini.',
  sp: 'Cari Trading Signal dengan performa terbaik?',
  'sp-desc':
    'Di sini kami menyajikan daftar trading signal dengan performa terbaik yang dapat Anda gunakan sebagai referensi ketika akan bertransaksi di pasar.',
  spa: 'Signal provider',
  'spa-desc':
    'Di sini Anda dapat melihat Signal berdasarkan provider. Silakan pilih provider dengan karakteristik yang sesuai dengan gaya trading Anda.',
  op: 'Produk Trending',
  'op-desc':
    'Memberikan informasi 10 produk yang paling banyak ditransaksikan di QIVA \n\nAnda juga dapat melihat Open Position Ratio (persentase posisi BUY banding SELL dari berbagai akun) sebagai referensi arahan buka posisi.',
  cr: 'Belajar trading, kini bisa lewat aplikasi',
  'cr-desc':
    'Di sini Anda dapat menonton puluhan video edukasi seputar forex dan komoditi. Seluruh video disajikan secara ringkas, menarik, dan mudah dipahami.',
  eb: 'Perkaya pemahaman trading lewat e-book',
  'eb-desc':
    'Kami menyediakan dua ebook seputar trading forex untuk memperdalam pemahaman Anda. Kedua ebook dapat Anda download secara gratis.',
  ev: 'Daftar event dan webinar kini semakin mudah',
  'ev-desc':
    'Silakan pilih event atau webinar QIVA yang ingin Anda ikuti. Proses registrasi dapat Anda lakukan lewat aplikasi.',
  sf: 'Cari topik tertentu untuk dipelajari?',
  'sf-desc':
    'Gunakan kolom pencarian dan filter untuk menemukan video edukasi yang Anda butuhkan dengan lebih cepat.',
  bidTour: 'Harga bid dan ask',
  bidTourDesc:
    'Bid adalah harga untuk membuka posisi sell, sedangkan ask adalah harga untuk membuka posisi buy. Selisih antara keduanya disebut spread.',
  tradeDirectionTour: 'Periksa kembali order dan kuantitas saat buka posisi',
  tradeDirectionTourDesc:
    'Sesuaikan order dengan posisi yang ingin Anda buka, kemudian tentukan jumlah lot yang ingin Anda transaksikan (minimum 0.01 lot).',
  tick: 'Tick Chart',
  tickDesc:
    'Informasi harga terkini dalam bentuk chart agar Anda memiliki gambaran riwayat pergerakan harga dari produk yang Anda pilih.',
  sltpTour: 'Cek level take profit dan stop loss sebelum memasang order',
  sltpTourDesc:
    'Estimasi nilai profit dan loss kini ditampilkan juga dalam dolar untuk memudahkan Anda menyesuaikan level take profit dan stop loss dengan trading plan.',
  orderTab: 'Daftar seluruh transaksi Anda',
  orderTabDesc:
    'Lihat seluruh transaksi yang berstatus open, pending, hingga riwayat dari seluruh transaksi trading Anda di sini.',
  editOrder: 'Ingin mengelola transaksi Anda?',
  editOrderDesc:
    'Caranya mudah. Ubah pengaturan transaksi Anda dengan klik tombol Ubah Order, atau tutup segera dengan klik tombol Close Order.',
  marketFilter: 'Pilihan Produk',
  marketFilterDesc: 'Daftar seluruh produk yang tersedia di QIVA, lengkap dengan harga terkini.',
  favoriteFilter: 'Punya produk favorit?',
  favoriteFilterDesc: 'Tambahkan ke halaman ini untuk akses yang lebih cepat.',
  searchFilter: 'Cari produk lebih cepat',
  searchFilterDesc:
    'Anda dapat menemukan produk yang Anda inginkan dengan lebih cepat menggunakan kolom pencarian.',
  how2DepositTab: 'Pilih Akun Live Anda',
  how2DepositDesc: 'Klik di sini untuk memilih Akun Live yang ingin Anda gunakan untuk melakukan deposit.',
  confirmationDepositTab: 'Pilihan Metode Deposit',
  confirmationDepositDesc:
    'Di QIVA tersedia beragam metode deposit yang bisa dipilih seperti Virtual Account, transfer manual, atau E-Wallet.',
  historyDepositTab: 'Riwayat Deposit',
  historyDepositDesc: 'Daftar seluruh aktivitas deposit akun Anda dapat dilihat di halaman ini.',
  history2Deposit: 'Cara Deposit Dana',
  history2DepositDesc:
    'Ikuti langkah mudah deposit dana melalui virtual account dan transfer manual di sini.',
  productDetailChartSignal: 'Gambar chart Signal',
  productChartSignalDesc:
    'Informasi lebih detail dari Trading Signal QIVA dapat Anda lihat dalam bentuk gambar chart.',
  accNumber: 'Informasi nomor akun dan server MetaTrader',
  accNumberDesc:
    'Gunakan nomor akun dan pilihan server yang tertera di sini untuk trading menggunakan MetaTrader 4.',
  accMore: 'Ingin mengaktifkan Free Swap?',
  accMoreDesc:
    'Klik menu tiga titik ini. Anda juga dapat mengubah password MetaTrader 4 untuk akun Anda di menu ini.',
  poinTour: 'QIVA Rewards',
  poinDesc:
    'Dapatkan poin reward dari setiap lot yang Anda transaksikan di Akun Live. Semakin sering Anda trading, semakin banyak poin dan hadiah yang bisa Anda dapatkan.',
  rewardsTour: 'Ingin dapat emas, gadget terbaru, hingga mobil keren?',
  rewardsDesc: 'Tukarkan poin reward Anda dengan berbagai hadiah menarik di sini.',
  'prev-tutorial': 'Kembali',
};
