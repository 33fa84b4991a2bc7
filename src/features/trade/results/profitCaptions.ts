import type { CardBackground } from '@/model/trade';
import { theme } from '@/ui/theme';

/** The colours of each background: its gradient, the headline and date, the profit, and the tagline's box. */
export const cardLooks = {
  1: {
    gradient: ['#016087', '#012632', '#016087'],
    text: theme.white,
    accent: theme.bgGreenShareButton,
    box: theme.bgGreenShareButton,
    onBox: theme.liveLabel,
  },
  2: {
    gradient: ['#009e53', '#014425', '#009e53'],
    text: theme.white,
    accent: theme.yellownShareButton,
    box: theme.yellownShareButton,
    onBox: theme.liveLabel,
  },
  3: {
    gradient: ['#E49304', '#FCEF5A', '#E49304'],
    text: theme.liveLabel,
    accent: theme.white,
    box: theme.liveLabel,
    onBox: theme.white,
  },
} as const;

/** `highlight` ends the headline, in the accent colour. */
type Captions = Record<CardBackground, { headline: string; highlight?: string; tagline: string }>;

export const demoCaptions = (name: string): Captions => ({
  1: {
    headline: `Latihan trading ${name}\ndapat `,
    highlight: 'PROFIT',
    tagline: 'Download QIVA dan\nCoba berlatih di Akun Demo yuk 😉',
  },
  2: {
    headline: `WOW!\nCoba trading ${name} di\nAkun Demo ternyata `,
    highlight: 'PROFIT',
    tagline: 'Mau coba?\nDownload & mulai berlatih yuk 🙌',
  },
  3: {
    headline: `Tes strategi trading ${name} \nbisa profit juga 😋 `,
    tagline: 'Mulai berlatih di Akun Demo dan\nraup potensi profitmu!',
  },
});

export const liveCaptions = (name: string): Captions => ({
  1: {
    headline: `Trading ${name} kali ini\nberhasil `,
    highlight: 'PROFIT',
    tagline: 'Yuk, ikutan trading di QIVA! 😉',
  },
  2: {
    headline: 'Ini dia profitku dari\ntrading ',
    highlight: name,
    tagline: 'Mau juga?\nRegistrasi & trading di QIVA 💸',
  },
  3: {
    headline: `Auto Sultan!\nTrading ${name} dapat profit`,
    tagline: 'Download & mulai perjalanan\ntradingmu di QIVA',
  },
});
