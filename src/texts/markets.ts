export const markets = {
  TradeNow: 'TRANSAKSI MANUAL',
  overview: 'Info Produk',
  signal: 'Signal',
  news2: 'Berita',
  calendar2: 'Kalender',
  'open-position-ratio': 'Open Position Ratio',
  'open-trades': 'Open Trades',
  'edit-order': 'Ubah Order',
  'product-detail': 'Detail Produk',
  'margin-calculation': 'Perhitungan Margin',
  'contract-size': 'Ukuran Kontrak',
  'swap-long': 'Swap Long',
  'swap-short': 'Swap Short',
  'trade-box-content-signal':
    'Signal hanya untuk referensi saja dan bukan sebagai rekomendasi trading. Semua transaksi menjadi tanggung jawab nasabah sepenuhnya.',
  'trade-box-content-news':
    'Berita hanya untuk referensi saja dan bukan untuk rekomendasi melakukan transaksi. Seluruh transaksi yang diambil sepenuhnya akan menjadi tanggung jawab nasabah.',
  'take-profit': 'Take Profit',
  'stop-loss': 'Stop Loss',
  breaking: 'Berita Terkini',
  'change-product': 'Change Product',
};
