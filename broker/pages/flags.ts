import { Router } from 'express';

export const flagPath = (currency: string) => `/files/uploads/flags/${currency}.svg`;

const [RED, BLUE, WHITE] = ['#d52b3e', '#24408e', '#fff'];
const field = (colour: string) => `<rect width="24" height="24" fill="${colour}"/>`;
const lines = (path: string, colour: string, width: number) =>
  `<path d="${path}" stroke="${colour}" stroke-width="${width}"/>`;
const stars = (colour: string, places: number[][]) =>
  places.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="1.1" fill="${colour}"/>`).join('');

const CROSS = 'M12 0v24M0 12h24';
const unionJack =
  field(BLUE) + lines('M0 0l24 24M24 0L0 24', WHITE, 3) + lines(CROSS, WHITE, 7) + lines(CROSS, RED, 4);
const southernCross = (colour: string) =>
  `${field(BLUE)}<g transform="scale(.5)">${unionJack}</g>${stars(colour, [
    [17, 7],
    [14, 14],
    [20, 12],
    [16, 19],
  ])}`;
const ring = Array.from({ length: 12 }, (_, hour) =>
  [Math.cos, Math.sin].map((axis) => 12 + 7 * axis((hour * Math.PI) / 6)),
);
const petals = Array.from(
  { length: 5 },
  (_, place) =>
    `<ellipse cx="12" cy="7.5" rx="2.2" ry="3.5" fill="${WHITE}" transform="rotate(${place * 72} 12 12)"/>`,
).join('');

/** By currency, and `DE` for the German index. Square and simple, because they show in a small circle. */
export const FLAGS = new Map(
  Object.entries({
    USD:
      field(WHITE) +
      lines('M0 1.5h24M0 7.5h24M0 13.5h24M0 19.5h24', RED, 3) +
      lines('M0 6h12', BLUE, 12) +
      stars(WHITE, [
        [5, 5],
        [9, 5],
        [5, 9],
        [9, 9],
      ]),
    EUR: field(BLUE) + stars('#fc0', ring),
    GBP: unionJack,
    JPY: `${field(WHITE)}<circle cx="12" cy="12" r="6" fill="${RED}"/>`,
    AUD: southernCross(WHITE),
    NZD: southernCross(RED),
    CAD: `${field(RED)}${lines('M12 0v24', WHITE, 13)}<path d="M12 6l2 4 3-1-1 5-3 1v3h-2v-3l-3-1-1-5 3 1z" fill="${RED}"/>`,
    CHF: field(RED) + lines('M12 5v14M5 12h14', WHITE, 4),
    HKD: field(RED) + petals,
    KRW: `${field(WHITE)}<circle cx="12" cy="12" r="5.5" fill="${BLUE}"/><path d="M6.5 12a5.5 5.5 0 0 1 11 0a2.75 2.75 0 0 1-5.5 0a2.75 2.75 0 0 0-5.5 0z" fill="${RED}"/>${lines('M4 8l3-4M17 4l3 4M4 16l3 4M17 20l3-4', '#25303c', 2)}`,
    DE: field('#25303c') + lines('M0 12h24', RED, 8) + lines('M0 20h24', '#fc0', 8),
  }),
);

export const flags = Router().get('/files/uploads/flags/:currency.svg', ({ params }, res, next) => {
  const flag = FLAGS.get(params.currency);
  if (flag) res.type('svg').send(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${flag}</svg>`);
  else next();
});
