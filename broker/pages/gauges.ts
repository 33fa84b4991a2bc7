import { Router } from 'express';
import { FONT_FACES } from './fonts';

/**
 * The gauge pages. The app crops them: of a page 430 units wide, it shows the part 253 units down and 5 from
 * the left.
 */
const STYLE = `
  ${FONT_FACES}
  html { background: #fff; }
  body { margin: 0; height: 100vh; overflow: hidden; }
  svg { position: absolute; left: calc(100vw * 5 / 430); top: calc(100vw * 253 / 430); width: calc(100vw * 320 / 430); }
  text { font-family: Montserrat, system-ui, sans-serif; }
`;

const COLOURS = ['#e24e6f', '#ec8ea3', '#c9d0da', '#8fadd1', '#4e7db6'];
const [MIDDLE, BOTTOM, RADIUS] = [240, 78, 62];

/** The point on the arc at a share from 0 (left end) to 1 (right end). */
const at = (share: number, radius: number) => {
  const angle = Math.PI * (1 - share);
  const [x, y] = [MIDDLE + radius * Math.cos(angle), BOTTOM - radius * Math.sin(angle)];
  return `${x.toFixed(1)} ${y.toFixed(1)}`;
};

const arc = (colour: string, index: number, { length }: string[]) => {
  const [from, to] = [(index + 0.04) / length, (index + 0.96) / length];
  return `<path d="M ${at(from, RADIUS)} A ${RADIUS} ${RADIUS} 0 0 1 ${at(to, RADIUS)}" stroke="${colour}" stroke-width="13" fill="none"/>`;
};

/** A dial from left to right, with its reading in words. */
const gauge = (share: number, words: string[], colours: string[], note: string) => {
  const place = Math.min(words.length - 1, Math.floor(share * words.length));
  return `<!doctype html>
<html lang="id">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${words[place]}</title>
<style>${STYLE}</style>
<svg viewBox="0 0 320 90" role="img" aria-label="${words[place]}, ${note}">
  <text x="0" y="42" font-size="17" font-weight="700" fill="#25303c">${words[place]}</text>
  <text x="0" y="62" font-size="11" fill="#5c687c">${note}</text>
  ${colours.map(arc).join('\n  ')}
  <path d="M ${at(share, RADIUS - 12)} L ${MIDDLE} ${BOTTOM}" stroke="#25303c" stroke-width="3" stroke-linecap="round"/>
  <circle cx="${MIDDLE}" cy="${BOTTOM}" r="5" fill="#25303c"/>
</svg>
</html>`;
};

const SCORES = ['Sangat Bearish', 'Bearish', 'Netral', 'Bullish', 'Sangat Bullish'];
const CONFIDENCE = ['Rendah', 'Sedang', 'Tinggi'];
const GREENS = ['#c3e3cf', '#86c49c', '#4aa268'];

export const gauges = Router()
  .get('/sentiment/index.php', ({ query }, res) => {
    const score = Math.max(-100, Math.min(100, Number(query.score) || 0));
    const note = `Skor ${score > 0 ? '+' : ''}${score} dari 100`;
    res.type('html').send(gauge((score + 100) / 200, SCORES, COLOURS, note));
  })
  .get('/sentiment/confidential.php', ({ query }, res) => {
    const level = Math.max(0, ['low', 'medium', 'high'].indexOf(String(query.type)));
    res.type('html').send(gauge((level + 0.5) / 3, CONFIDENCE, GREENS, 'Tingkat kepercayaan'));
  });
