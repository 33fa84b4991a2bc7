import { Router } from 'express';
import type { Broker } from '../broker';
import { findInstrument } from '../market/catalogue';
import type { Quote } from '../market/market';
import { seeded } from '../market/random';
import { sentimentHistory } from '../market/sentiment';
import { findSignal, type Signal } from '../market/signals';

const [WIDTH, HEIGHT, MARGIN] = [640, 400, 24];
const [BLUE, RED, GREY] = ['#4e7db6', '#e24e6f', '#8a92a2'];

export const signalChartPath = (id: number) => `/files/uploads/signals/${id}.svg`;
export const dayChartPath = (symbol: string) => `/files/uploads/movers/${symbol}.svg`;
export const sentimentChartPath = (symbol: string) => `/files/uploads/sentiment/${symbol}.svg`;

interface Level {
  value: number;
  label: string;
  colour: string;
}

/** A line from left to right, over levels that cross the whole chart. */
const lineChart = (title: string, values: number[], levels: Level[]) => {
  const all = [...values, ...levels.map(({ value }) => value)];
  const [low, high] = [Math.min(...all), Math.max(...all)];
  const y = (value: number) =>
    (64 + ((high - value) / (high - low || 1)) * (HEIGHT - 64 - MARGIN)).toFixed(1);
  const x = (index: number) => (MARGIN + (index / (values.length - 1)) * (WIDTH - 2 * MARGIN)).toFixed(1);
  const path = values.map((value, index) => `${x(index)},${y(value)}`).join(' ');
  const lines = levels.map(
    ({ value, colour }) =>
      `<line x1="${MARGIN}" x2="${WIDTH - MARGIN}" y1="${y(value)}" y2="${y(value)}" stroke="${colour}" stroke-width="2" stroke-dasharray="7 6"/>`,
  );
  const labels = levels.map(
    ({ value, label, colour }) =>
      `<text x="${WIDTH - MARGIN}" y="${Number(y(value)) - 8}" fill="${colour}" text-anchor="end" stroke="#fff" stroke-width="6" paint-order="stroke">${label}</text>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" font-family="sans-serif" font-size="17">
<rect width="${WIDTH}" height="${HEIGHT}" fill="#fff"/>
<text x="${MARGIN}" y="38" font-size="20" font-weight="700" fill="#25303c">${title}</text>
${lines.join('\n')}
<polyline points="${path}" fill="none" stroke="#25303c" stroke-width="3" stroke-linejoin="round"/>
${labels.join('\n')}
</svg>`;
};

/** The price path up to a signal's entry. */
const signalChart = ({ id, instrument, entry, target, stop, side }: Signal) => {
  const random = seeded(id);
  const course = [entry];
  const step = Math.abs(target - stop) / 9;
  while (course.length < 60)
    course.unshift(course[0]! + (random() - 0.5 - 0.04 * (side === 'buy' ? 1 : -1)) * step);
  const at = (value: number) => value.toFixed(instrument.digits);
  return lineChart(`${instrument.name} · ${side === 'buy' ? 'Buy' : 'Sell'}`, course, [
    { value: target, label: `Take Profit ${at(target)}`, colour: BLUE },
    { value: entry, label: `Entry ${at(entry)}`, colour: GREY },
    { value: stop, label: `Stop Loss ${at(stop)}`, colour: RED },
  ]);
};

/** A sparkline from the day's open to the bid. Its top stays empty: the app lays a strip over it. */
const dayChart = ({ open, high, low, bid }: Quote) => {
  const random = seeded(Math.round(open * 1000));
  const course = Array.from({ length: 21 }, (_, step) => {
    const noise = (random() - 0.5) * Math.sin((step / 20) * Math.PI) * (high - low) * 0.6;
    return open + ((bid - open) * step) / 20 + noise;
  });
  const [bottom, top] = [Math.min(...course), Math.max(...course)];
  const points = course
    .map((price, step) => `${step * 5},${(13 + ((top - price) / (top - bottom || 1)) * 40).toFixed(1)}`)
    .join(' ');
  const colour = bid < open ? RED : BLUE;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 60">
<polygon points="0,60 ${points} 100,60" fill="${colour}" opacity="0.12"/>
<polyline points="${points}" fill="none" stroke="${colour}" stroke-width="2.5" stroke-linejoin="round"/>
</svg>`;
};

/** Pictures of the analysts' charts. */
export const charts = (broker: Broker) =>
  Router()
    .get('/files/uploads/signals/:id.svg', ({ params }, res, next) => {
      const signal = findSignal(broker.world.market, Number(params.id));
      if (signal) res.type('svg').send(signalChart(signal));
      else next();
    })
    .get('/files/uploads/movers/:symbol.svg', ({ params }, res, next) => {
      const instrument = findInstrument(params.symbol);
      if (instrument) res.type('svg').send(dayChart(broker.world.market.quote(instrument)));
      else next();
    })
    .get('/files/uploads/sentiment/:symbol.svg', ({ params }, res, next) => {
      const instrument = findInstrument(params.symbol);
      if (!instrument) return next();
      const scores = sentimentHistory(instrument, broker.world.now());
      const neutral = { value: 0, label: 'Netral', colour: GREY };
      res.type('svg').send(lineChart(`${instrument.name} · 90 hari`, scores, [neutral]));
    });
