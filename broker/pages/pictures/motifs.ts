import { theme } from '@/ui/theme';

const { white, mainColor: green, blue1: blue, red1: red, inComplete: gold } = theme;
const PALE_GOLD = theme.inCompleteDisabled;

const path = (d: string, fill = 'none') => `<path d="${d}" fill="${fill}"/>`;
const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 4) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const lightLine = (d: string, width = 4) =>
  `<path d="${d}" fill="none" stroke="${white}" stroke-width="${width}"/>`;
const sparkle = (x: number, y: number) =>
  `<path d="M${x} ${y - 10}q2 8 10 10q-8 2-10 10q-2-8-10-10q8-2 10-10z" fill="${gold}" stroke="none"/>`;

const ingot = (x: number, y: number) =>
  path(`M${x} ${y}l11-34h54l11 34z`, gold) +
  path(`M${x + 11} ${y - 34}l7-9h40l7 9z`, PALE_GOLD) +
  lightLine(`M${x + 20} ${y - 24}h18`, 3);
const candle = (x: number, y: number, height: number, fill: string) =>
  path(`M${x + 7} ${y - 9}v${height + 18}`) + rect(x, y, 14, height, fill, 2);

/** Line drawings in a box of 200 by 200, each with the background that suits it. */
export const MOTIFS = {
  gold: {
    tone: 'dark',
    shapes: [
      ingot(22, 152),
      ingot(102, 152),
      ingot(62, 109),
      sparkle(42, 74),
      sparkle(156, 62),
      sparkle(104, 38),
    ],
  },
  oil: {
    tone: 'blue',
    shapes: [
      rect(46, 44, 86, 116, blue, 8),
      ...[38, 78, 116, 154].map((y) => rect(40, y, 98, 9, white)),
      lightLine('M58 56v14M58 96v12M58 134v12', 3),
      path('M144 88c14 22 26 34 26 50a26 26 0 0 1-52 0c0-16 12-28 26-50z', gold),
      lightLine('M131 138a13 13 0 0 0 12 14', 3),
    ],
  },
  currencies: {
    tone: 'green',
    shapes: [
      circle(128, 122, 44, blue),
      lightLine('M146 108a19 21 0 1 0 0 32M108 119h26M108 129h24', 5),
      circle(70, 78, 44, green),
      lightLine('M83 65c-4-10-26-9-26 2c0 14 27 7 27 22c0 12-24 12-28 1M70 50v56', 5),
      path('M126 38q30 4 36 30m-10-7l10 8l6-12M72 164q-30-4-36-30m10 7l-10-8l-6 12'),
    ],
  },
  indices: {
    tone: 'dark',
    shapes: [
      rect(24, 40, 152, 120, white, 10),
      candle(40, 116, 22, blue),
      candle(66, 96, 30, blue),
      candle(92, 100, 18, red),
      candle(118, 78, 32, blue),
      candle(144, 62, 28, green),
      path('M40 84l20-16l12 6l24-18m-12 0h12v12'),
    ],
  },
  education: {
    tone: 'blue',
    shapes: [
      rect(36, 144, 128, 22, green),
      rect(46, 122, 112, 22, white),
      lightLine('M50 155h40', 3),
      path('M62 133h60'),
      path('M62 76v30q38 22 76 0v-30z', theme.dark2),
      path('M100 36l76 32l-76 30l-76-30z', blue),
      path('M100 67l58 10v24'),
      circle(158, 106, 6, gold),
    ],
  },
  gift: {
    tone: 'green',
    shapes: [
      rect(46, 96, 108, 68, white),
      rect(36, 74, 128, 26, red),
      rect(89, 74, 22, 90, gold, 0),
      path('M100 74c-10-44-52-38-42-14c5 12 24 14 42 14c18 0 37-2 42-14c10-24-32-30-42 14z', gold),
      sparkle(28, 124),
      sparkle(168, 50),
    ],
  },
  trophy: {
    tone: 'dark',
    shapes: [
      path('M62 54h-26q0 40 36 44M138 54h26q0 40-36 44'),
      rect(91, 116, 18, 28, PALE_GOLD, 0),
      path('M60 40h80v40a40 42 0 0 1-80 0z', gold),
      path('M100 58l6 13l14 2l-10 10l2 14l-12-7l-12 7l2-14l-10-10l14-2z', white),
      rect(64, 142, 72, 24, green),
      lightLine('M88 154h24', 3),
      sparkle(40, 126),
      sparkle(162, 122),
    ],
  },
  suitcase: {
    tone: 'blue',
    shapes: [
      path('M82 64v-30h36v30'),
      circle(72, 166, 7, white),
      circle(128, 166, 7, white),
      rect(56, 62, 88, 100, green, 12),
      lightLine('M80 82v60M100 82v60M120 82v60'),
      sparkle(164, 62),
    ],
  },
  island: {
    tone: 'blue',
    shapes: [
      circle(148, 64, 16, gold),
      path('M40 146q56-44 112 0z', PALE_GOLD),
      path('M88 126q8-30-2-58h9q14 28 6 58z', white),
      path(
        'M90 68q-28-22-50 10q26-10 50-10q-16-36-36-28q22 8 36 28q6-36 32-28q-22 10-32 28q34-8 40 22q-18-18-40-22z',
        green,
      ),
      path('M30 146h140v8q-14 16-28 4q-14 14-28 2q-14 14-28 0q-14 12-28-2q-14 12-28-4z', blue),
    ],
  },
  voucher: {
    tone: 'green',
    shapes: [
      path('M26 60h148v26a14 14 0 0 0 0 28v26h-148v-26a14 14 0 0 0 0-28z', gold),
      path('M134 68v8m0 10v8m0 10v8m0 10v8M66 120l40-40'),
      circle(70, 85, 8, white),
      circle(102, 115, 8, white),
      sparkle(150, 38),
    ],
  },
  headphones: {
    tone: 'dark',
    shapes: [
      path('M44 116v-18a56 58 0 0 1 112 0v18h-12v-18a44 46 0 0 0-88 0v18z', white),
      rect(36, 106, 34, 54, blue, 14),
      rect(130, 106, 34, 54, blue, 14),
      path('M86 126v14M100 116v34M114 126v14'),
    ],
  },
  phone: {
    tone: 'dark',
    shapes: [
      rect(60, 28, 80, 144, white, 12),
      rect(68, 44, 64, 108, green),
      lightLine('M77 122l16-22l12 10l18-32'),
      path('M92 162h16'),
      sparkle(164, 70),
      sparkle(38, 122),
    ],
  },
} satisfies Record<string, { tone: keyof typeof TONES; shapes: string[] }>;

export const TONES = {
  green: [theme.mainColor, theme.greenDescription],
  blue: [theme.blue1, theme.dark2],
  dark: [theme.dark2, theme.darkChart],
};
