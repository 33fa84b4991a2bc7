import { Router } from 'express';
import { calendarWidget } from './calendarWidget';
import { flags } from './flags';
import { chartProviderPages } from './chartProvider';
import { fonts } from './fonts';
import { helpPages } from './help';
import { documents } from './documents';
import { html } from './html';
import { leverage } from './leverage';
import { page } from './page';
import { terms } from './terms';

/** Pages of the broker's web site that the app shows in a frame. */
const PAGES: Record<string, string> = {
  ...chartProviderPages,
  '/site/terms-and-conditions': page('Syarat dan Ketentuan', terms),
  ...helpPages,
  '/calendar/en/economic-calendar/widget': calendarWidget,
};

export const pages = Router()
  .use(flags)
  .use(documents, leverage)
  .get('/stores/*app', (_req, res) => {
    res.type('html').send(page('Toko Aplikasi', html`<p>Di ponsel, tautan ini membuka toko aplikasi.</p>`));
  })
  // Links of the attribution service, which open the app.
  .get('/links/*page', ({ originalUrl }, res) => {
    res.redirect(`/?link=${encodeURIComponent(originalUrl.replace('/links/', 'kzap://'))}`);
  })
  .use(fonts)
  .get(Object.keys(PAGES), ({ path }, res) => {
    res.type('html').send(PAGES[path]);
  });
