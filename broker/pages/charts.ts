import { Router } from 'express';
import { theme } from '@/ui/theme';
import type { Broker } from '../broker';
import { findInstrument } from '../market/catalogue';
import type { Quote } from '../market/market';
import { seeded } from '../market/random';
import { sentimentHistory } from '../market/sentiment';
import { findSignal, type Signal } from '../market/signals';
import { inAppFont } from './fonts';

const [HEIGHT, MARGIN, TOP] = [210, 12, 46];
const { blue1: BLUE, red1: RED, textGrey: GREY } = theme;

export const signalChartPath = (id: number) => `/files/uploads/signals/${id}.svg`;
export const dayChartPath = (symbol: string) => `/files/uploads/movers/${symbol}.svg`;
export const sentimentChartPath = (symbol: string) => `/files/uploads/sentiment/${symbol}.svg`;

interface Level {
  value: number;
  name: string;
  figure?: string;
  colour: string;
}

/** A line chart, crossed by levels. Their names are in a column at the right. */
const lineChart = (width: number, title: string, values: number[], levels: Level[]) => {
  const labels = width - MARGIN - Math.max(...levels.map(({ name }) => name.length * 7));
  const all = [...values, ...levels.map(({ value }) => value)];
  const [low, high] = [Math.min(...all), Math.max(...all)];
  const y = (value: number) => TOP + ((high - value) / (high - low || 1)) * (HEIGHT - TOP - 20);
  const x = (index: number) => MARGIN + (index / (values.length - 1)) * (labels - 8 - MARGIN);
  const path = values.map((value, index) => `${x(index).toFixed(1)},${y(value).toFixed(1)}`).join(' ');
  const lines = levels.map(({ value, name, figure, colour }) => {
    const height = Number(y(value).toFixed(1));
    return `<path d="M${MARGIN} ${height}H${labels - 4}" stroke="${colour}" stroke-dasharray="4 3"/>
<text x="${labels}" y="${height + (figure ? -2 : 4)}" fill="${colour}">${name}</text>
<text x="${labels}" y="${height + 12}" fill="${colour}">${figure ?? ''}</text>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${HEIGHT}" font-size="12">
<rect width="${width}" height="${HEIGHT}" fill="${theme.white}"/>
${inAppFont(`<text x="${MARGIN}" y="22" font-size="13" fill="${theme.dark1}">${title}</text>${lines.join('')}`)}
<polyline points="${path}" fill="none" stroke="${theme.dark1}" stroke-width="1.5" stroke-linejoin="round"/>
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
  return lineChart(280, `${instrument.name} · ${side === 'buy' ? 'Buy' : 'Sell'}`, course, [
    { value: target, name: 'Take Profit', figure: at(target), colour: BLUE },
    { value: entry, name: 'Entry', figure: at(entry), colour: GREY },
    { value: stop, name: 'Stop Loss', figure: at(stop), colour: RED },
  ]);
};

/** A sparkline from the day's open to the bid. Its top stays empty: the app lays a strip over it. */
const dayChart = ({ open, high, low, bid }: Quote) => {
  const phase = 7 * seeded(Math.round(open * 1000))();
  const course = Array.from({ length: 41 }, (_, step) => {
    const time = step / 40;
    const swing = Math.sin(phase + 8 * time) + 0.5 * Math.sin(3 * phase + 19 * time);
    return open + (bid - open) * time + swing * Math.sin(time * Math.PI) * (high - low) * 0.15;
  });
  const [bottom, top] = [Math.min(...course), Math.max(...course)];
  const points = course
    .map((price, step) => `${step * 2.5},${(13 + ((top - price) / (top - bottom || 1)) * 40).toFixed(1)}`)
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
      const neutral = { value: 0, name: 'Netral', colour: GREY };
      res.type('svg').send(lineChart(340, `${instrument.name} · 90 hari`, scores, [neutral]));
    });
