import type { IconName } from '@/ui/Icon';

export interface SignalSource {
  /** Empty for all sources. */
  id: string;
  label: string;
  icon: IconName;
  summary: string;
  /** How it works, and the character of its signals. */
  about?: { description: string; rules: string[] };
}

export const ALL_SOURCES: SignalSource = {
  id: '',
  label: 'Semua Sumber',
  icon: 'layers',
  summary:
    'Informasi potensi pergerakan harga dengan level take profit dan level stop loss untuk memudahkan Anda mencari peluang profit',
};

export const SOURCES: SignalSource[] = [
  ALL_SOURCES,
  {
    id: '2',
    label: 'Autochartist',
    icon: 'scan-line',
    summary:
      'Autochartist menggunakan teknologi big data dan mengidentifikasi pola grafik populer untuk memberikan Anda referensi peluang trading terkini.',
    about: {
      description:
        'Autochartist menggunakan teknologi big data untuk mengidentifikasi pola grafik populer yang biasa digunakan dalam analisis teknikal lengkap dengan peluang trading yang dihadirkan oleh pola grafik tersebut.',
      rules: [
        'Menggunakan timeframe yang cenderung singkat seperti 15 menit',
        'Jarak SL & TP yang digunakan cenderung lebih pendek',
        'Durasi transaksi Signal ini kurang dari 24 jam',
      ],
    },
  },
  {
    id: '1',
    label: 'Trading Central',
    icon: 'chart-candlestick',
    summary:
      'Trading Central menggabungkan analisis manusia dengan teknologi AI untuk memberikan Anda referensi peluang trading terkini.',
    about: {
      description:
        'Trading Central menggabungkan analisis manusia dengan teknologi AI (Artificial Intelligence) untuk memberikan referensi trading berdasarkan indikator teknikal populer seperti Bollinger Band, Moving Average, dan RSI.',
      rules: [
        'Menggunakan timeframe yang cenderung singkat seperti 30 menit',
        'Jarak SL & TP yang digunakan menengah',
        'Durasi transaksi Signal ini kurang dari 48 jam',
      ],
    },
  },
  {
    id: '4',
    label: 'Signal Centre',
    icon: 'target',
    summary:
      'Signal Centre menggunakan analisis teknikal dengan memanfaatkan level  harga kunci (major support & resistance) untuk memberikan Anda referensi peluang trading terkini.',
    about: {
      description:
        'Signal Centre menggunakan analis teknikal dan trader profesional untuk memberikan proyeksi pergerakan pasar dalam jangka waktu yang panjang dengan memanfaatkan level harga kunci (major support & resistance) sebagai referensi untuk menentukan level take profit dan stop loss.',
      rules: [
        'Menggunakan timeframe yang cenderung panjang seperti 4 jam',
        'Jarak SL & TP yang digunakan cenderung lebih panjang',
        'Durasi transaksi Signal ini kurang lebih 2-4 hari',
      ],
    },
  },
];

export const analyticsName = ({ id, label }: SignalSource) => (id ? label : 'All Source');
