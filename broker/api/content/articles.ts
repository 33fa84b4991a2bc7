import type { Motif } from '../../pages/pictures';

export interface Article {
  id: number;
  title: string;
  category: 'Komoditi' | 'Forex' | 'Index';
  /** Codes of the catalogue. */
  products: string[];
  motif: Motif;
  /** Before the broker's start. */
  minutesAgo: number;
  isBreaking?: boolean;
  paragraphs: string[];
}

/** The news desk's articles, newest first. */
export const ARTICLES: Article[] = [
  {
    id: 9001,
    title: 'The Fed Tahan Suku Bunga, Emas Menguat dan Dolar AS Tertekan',
    category: 'Komoditi',
    products: ['XAUUSD', 'EURUSD'],
    motif: 'gold',
    minutesAgo: 25,
    isBreaking: true,
    paragraphs: [
      'Bank sentral Amerika Serikat mempertahankan suku bunga acuannya dan memberi isyarat bahwa pemangkasan masih terbuka bila inflasi terus melandai.',
      'Harga emas menguat setelah pengumuman tersebut, sementara dolar AS melemah terhadap euro dan yen seiring turunnya imbal hasil obligasi.',
      'Pelaku pasar kini menanti data tenaga kerja pada hari Jumat untuk membaca arah kebijakan berikutnya.',
    ],
  },
];
