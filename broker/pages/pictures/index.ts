import { Router } from 'express';
import { theme } from '@/ui/theme';
import { oneOf, parse, type Parsed, text } from '../../http/fields';
import { inAppFont } from '../fonts';
import { html } from '../html';
import { wrap } from '../wrap';
import { MOTIFS, TONES } from './motifs';

export type Motif = keyof typeof MOTIFS;

const FIELDS = {
  headline: text.max(120).optional(),
  tone: oneOf('green', 'blue', 'dark').optional(),
  /** As "640x360", the default. */
  size: text.regex(/^[1-9]\d{1,3}x[1-9]\d{1,3}$/).optional(),
  /** For a video's picture: the app puts a play mark in its middle. */
  place: oneOf('left').optional(),
};
type Options = Parsed<typeof FIELDS>;

/** The path of a picture for a banner, an article, a course or a reward. */
export const picturePath = (motif: Motif, options: Options = {}) => {
  const query = new URLSearchParams(Object.entries(options).filter(([, value]) => value)).toString();
  return `/files/pictures/${motif}.svg${query && `?${query}`}`;
};

/** A bold letter's average width, as a share of the font size. */
const LETTER_WIDTH = 0.63;
const LINE_HEIGHT = 1.25;

/** Draws the headline at the left, in the largest size that fits. */
const drawHeadline = (headline: string, left: number, width: number, height: number) => {
  const linesAt = (size: number) => wrap(headline, width / (size * LETTER_WIDTH));
  const fits = (size: number) =>
    linesAt(size).length * size * LINE_HEIGHT <= height * 0.6 &&
    linesAt(size).every((line) => line.length * size * LETTER_WIDTH <= width);
  let size = Math.ceil(Math.min(height / 7, width / 8));
  while (size > 4 && !fits(size)) size -= 1;
  const lines = linesAt(size);
  const top = height / 2 - ((lines.length - 1) * size * LINE_HEIGHT) / 2 + size * 0.35;
  const texts = lines.map(
    (line, index) =>
      `<text x="${left}" y="${top + index * size * LINE_HEIGHT}">${html`${line}`.markup}</text>`,
  );
  return inAppFont(`<g font-size="${size}" fill="${theme.white}">${texts.join('')}</g>`);
};

const draw = (motif: Motif, { headline, tone = MOTIFS[motif].tone, size = '640x360', place }: Options) => {
  const [width, height] = size.split('x').map(Number) as [number, number];
  const [from, to] = TONES[tone];
  const margin = width * 0.055;
  // A cover has its headline above the drawing, a banner beside it.
  const isCover = !!headline && height > width;
  const isBanner = !!headline && !isCover;
  const radius = Math.min(height * 0.38, width * (isBanner ? 0.18 : place ? 0.135 : isCover ? 0.3 : 0.38));
  const x = isBanner ? width - margin - radius : width * (place ? 0.205 : 0.5);
  const y = height * (isCover ? 0.68 : 0.5);
  const trend = [0.9, 0.8, 0.86, 0.68, 0.76, 0.55, 0.62, 0.38, 0.44]
    .map((level, index) => `${(width * index) / 8} ${height * level}`)
    .join('L');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
<rect width="${width}" height="${height}" fill="url(#ground)"/>
<path d="M${trend}V${height}H0z" fill="${theme.white}" opacity="0.06"/>
<g transform="translate(${x} ${y}) scale(${radius / 112})">
<circle r="176" fill="${theme.white}" opacity="0.05"/><circle r="136" fill="${theme.white}" opacity="0.08"/><circle r="112" fill="${theme.lightGrey}"/>
<g transform="translate(-100 -100)" stroke="${theme.dark1}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${MOTIFS[motif].shapes.join('')}</g>
</g>
${isBanner ? drawHeadline(headline, margin, x - radius - margin * 1.7, height) : ''}
${isCover ? drawHeadline(headline, margin * 1.5, width - margin * 3, height * 0.44) : ''}
</svg>`;
};

export const pictures = Router().get(
  '/files/pictures/:motif.svg',
  ({ params, query: { headline, tone, size, place } }, res, next) => {
    if (!Object.hasOwn(MOTIFS, params.motif)) return next();
    const picture = draw(params.motif as Motif, parse(FIELDS, { headline, tone, size, place }));
    res.type('svg').set('Cache-Control', 'max-age=86400').send(picture);
  },
);
