import { remember } from '../../memory';
import { type Motif, picturePath } from '../../pages/pictures';
import type { World } from '../../world';

export const CATEGORIES = {
  travel: 'Travel',
  gadget: 'Gadget',
  voucher: 'Voucher',
  emas: 'Logam Mulia',
  otomotif: 'Otomotif',
};

export interface Reward {
  id: number;
  category: keyof typeof CATEGORIES;
  /** The gallery cuts a name of 14 letters or more. */
  name: string;
  motif: Motif;
  price: number;
  /** The price before a sale. */
  formerPrice?: number;
  stock: number;
  isDigital?: boolean;
  description: string;
}

const OFFERS: Omit<Reward, 'id'>[] = [
  {
    category: 'travel',
    name: 'Koper Kabin',
    motif: 'suitcase',
    price: 3600,
    formerPrice: 4500,
    stock: 12,
    description: 'Koper 20 inci yang ringan, berbahan polikarbonat, dengan empat roda dan kunci kombinasi.',
  },
  {
    category: 'travel',
    name: 'Voucher Hotel',
    motif: 'voucher',
    price: 2500,
    stock: 40,
    isDigital: true,
    description: 'Potongan Rp1.000.000 untuk menginap di hotel mitra di seluruh Indonesia.',
  },
  {
    category: 'travel',
    name: 'Liburan Bali',
    motif: 'island',
    price: 18_000,
    stock: 4,
    description:
      'Paket 3 hari 2 malam untuk dua orang: tiket pesawat pulang pergi, resor di Nusa Dua, dan sarapan.',
  },
  {
    category: 'travel',
    name: 'Labuan Bajo',
    motif: 'island',
    price: 32_000,
    formerPrice: 36_000,
    stock: 0,
    description: 'Berlayar empat hari dengan kapal pinisi ke Pulau Padar dan Pulau Komodo.',
  },
  {
    category: 'travel',
    name: 'Tiket Pesawat',
    motif: 'voucher',
    price: 6000,
    stock: 15,
    isDigital: true,
    description: 'Satu tiket pulang pergi kelas ekonomi ke kota mana pun di Jawa, Bali, dan Sumatra.',
  },
  {
    category: 'gadget',
    name: 'Earbuds',
    motif: 'headphones',
    price: 2800,
    stock: 25,
    description:
      'Nirkabel, dengan peredam bising aktif dan baterai hingga 30 jam bersama kotak pengisi dayanya.',
  },
  {
    category: 'gadget',
    name: 'Headphone',
    motif: 'headphones',
    price: 7200,
    formerPrice: 8000,
    stock: 1,
    description: 'Headphone studio tertutup yang nyaman dipakai sepanjang sesi trading.',
  },
  {
    category: 'gadget',
    name: 'Smartphone 5G',
    motif: 'phone',
    price: 24_000,
    stock: 6,
    description: 'Layar AMOLED 6,7 inci, memori 256 GB, dan baterai 5.000 mAh, bergaransi resmi satu tahun.',
  },
  {
    category: 'gadget',
    name: 'Tablet',
    motif: 'phone',
    price: 19_500,
    stock: 3,
    description: 'Layar 11 inci yang lega untuk membaca grafik, lengkap dengan pena digital.',
  },
  {
    category: 'voucher',
    name: 'Pulsa 100.000',
    motif: 'phone',
    price: 250,
    stock: 500,
    isDigital: true,
    description: 'Kode isi ulang Rp100.000 untuk semua operator.',
  },
  {
    category: 'voucher',
    name: 'Kartu Belanja',
    motif: 'voucher',
    price: 1100,
    formerPrice: 1250,
    stock: 120,
    isDigital: true,
    description: 'Kartu senilai Rp500.000 untuk berbelanja di supermarket mitra.',
  },
  {
    category: 'voucher',
    name: 'Hampers Kopi',
    motif: 'gift',
    price: 900,
    stock: 30,
    description: 'Kopi Gayo, Toraja, dan Kintamani, masing-masing 200 gram.',
  },
  {
    category: 'emas',
    name: 'Emas 1 Gram',
    motif: 'gold',
    price: 5200,
    stock: 20,
    description: 'Emas batangan berkadar 99,99% dengan sertifikat.',
  },
  {
    category: 'emas',
    name: 'Emas 5 Gram',
    motif: 'gold',
    price: 25_000,
    stock: 8,
    description: 'Emas batangan berkadar 99,99% dengan sertifikat.',
  },
];

/** The rewards with their stock, which all clients share. */
export const catalogue = remember((_world: World) =>
  OFFERS.map((offer, index): Reward => ({ id: index + 1, ...offer })),
);

export const skuOf = ({ id }: Reward) => String(7000 + id);

export const pictureOf = ({ id, motif }: Reward) =>
  picturePath(motif, { tone: (['dark', 'green', 'blue'] as const)[id % 3], size: '480x480' });
