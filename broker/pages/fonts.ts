import { Router } from 'express';

export const fontFile = (weight: 400 | 700) =>
  require.resolve(`@fontsource/montserrat/files/montserrat-latin-${weight}-normal.woff2`);

export const FONT_FACES = `
  @font-face { font-family: Montserrat; src: url(/site/fonts/400.woff2); font-display: swap; }
  @font-face { font-family: Montserrat; src: url(/site/fonts/700.woff2); font-display: swap; font-weight: 700; }`;

/** A sandboxed frame has an opaque origin, so fonts need CORS. */
export const fonts = Router().get('/site/fonts/:weight.woff2', ({ params }, res) => {
  res.set('Access-Control-Allow-Origin', '*');
  res.sendFile(fontFile(params.weight === '700' ? 700 : 400), { maxAge: '1d', dotfiles: 'allow' });
});
