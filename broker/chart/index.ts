import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { buildSync } from 'esbuild';
import { Router } from 'express';
import type { Broker } from '../broker';
import { numeric, oneOf, parse, text } from '../http/fields';
import { barsOf, TIME_FRAMES } from '../market/bars';
import { findInstrument } from '../market/catalogue';
import { BRIDGE } from '../pages/page';
import { refuseUnless } from '../refusal';
import { BARS_PER_PAGE, type Feed } from './feed';
import { DRAWING_TOOLS } from './tools';

const PAGE = `<!doctype html>
<html lang="id">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<title>Grafik</title>
${BRIDGE}
<link rel="preload" href="/site/fonts/400.woff2" as="font" crossorigin>
<link rel="preload" href="/site/fonts/700.woff2" as="font" crossorigin>
<link rel="stylesheet" href="/chart/page.css">
<body>
<script src="/chart/page.js"></script>
</html>`;

/** A classic script, because the app's sandboxed frame could load a module only with CORS. */
const bundle = () => {
  const notice = readFileSync(join(dirname(require.resolve('klinecharts')), '../NOTICE'), 'utf8');
  const { outputFiles } = buildSync({
    entryPoints: [join(__dirname, 'page/main.ts')],
    bundle: true,
    minify: true,
    write: false,
    target: 'es2020',
    legalComments: 'eof',
    banner: { js: `/*! Includes, under the Apache License 2.0:\n${notice}\n*/` },
  });
  return outputFiles[0]!.text;
};
let script: string | undefined;

export const toolIconPath = (value: string) => `/chart/tools/${value}.svg`;

/** The chart page and its prices, which are public. */
export const chartPage = (broker: Broker) =>
  Router()
    .get('/chart', (_req, res) => void res.type('html').send(PAGE))
    .get('/chart/page.js', (_req, res) => void res.type('js').send((script ??= bundle())))
    .get('/chart/page.css', (_req, res) =>
      res.sendFile(join(__dirname, 'page/page.css'), { dotfiles: 'allow' }),
    )
    .get('/chart/tools/:value.svg', ({ params }, res, next) => {
      const tool = DRAWING_TOOLS.find(({ value }) => value === params.value);
      if (!tool) return next();
      res.type('svg').send(
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24">
<path d="${tool.icon}" fill="none" stroke="#8a92a2" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
      );
    })
    .get('/chart/bars', (req, res) => {
      res.set({ 'Access-Control-Allow-Origin': '*', 'Cache-Control': 'no-store' });
      const query = parse(
        { symbol: text, res: oneOf(...TIME_FRAMES), from: numeric.optional(), before: numeric.optional() },
        req.query,
      );
      const instrument = findInstrument(query.symbol);
      refuseUnless(instrument, 'Produk tidak ditemukan.');
      const { market } = broker.world;
      const { digits, increment, contract, quote } = instrument;
      const { bid, ask } = market.quote(instrument);
      const bars = barsOf(instrument, market, query.res, { ...query, count: BARS_PER_PAGE });
      const lotValue = contract * market.dollars(quote);
      res.json({ bars, bid, ask, digits, tick: increment / 10 ** digits, lotValue } satisfies Feed);
    });
