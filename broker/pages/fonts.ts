import { readFileSync } from 'node:fs';
import { Router } from 'express';

const fontFile = (weight: 400 | 700) =>
  require.resolve(`@fontsource/montserrat/files/montserrat-latin-${weight}-normal.woff2`);

export const FONT_FACES = `
  @font-face { font-family: Montserrat; src: url(/site/fonts/400.woff2); font-display: swap; }
  @font-face { font-family: Montserrat; src: url(/site/fonts/700.woff2); font-display: swap; font-weight: 700; }`;

const boldFont = readFileSync(fontFile(700), 'base64');

/** Sets SVG texts in the app's bold font, which is embedded, because an SVG image can't load fonts. */
export const inAppFont = (content: string) =>
  `<style>@font-face { font-family: Montserrat; font-weight: 700; src: url("data:font/woff2;base64,${boldFont}"); }</style>
<g font-family="Montserrat, sans-serif" font-weight="700">${content}</g>`;

/** A sandboxed frame has an opaque origin, so fonts need CORS. */
export const fonts = Router().get('/site/fonts/:weight.woff2', ({ params }, res) => {
  res.set('Access-Control-Allow-Origin', '*');
  res.sendFile(fontFile(params.weight === '700' ? 700 : 400), { maxAge: '1d', dotfiles: 'allow' });
});
