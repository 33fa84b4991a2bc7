import { CATALOGUE, type Instrument } from '../market/catalogue';
import { html } from './html';
import { page } from './page';

const marketPage = (title: string, type: Instrument['type']) =>
  page(
    title,
    html`<table>
      ${CATALOGUE.filter((instrument) => instrument.type === type).map(
        ({ name, code }) =>
          html`<tr>
            <td>${name}</td>
            <td><a href="/chart?symbol=${code}&showheader=1&showtoolbar=1">Grafik</a></td>
          </tr>`,
      )}
    </table>`,
  );

/** The sites behind the chart: its library's start page, and the market lists that its attribution links to. */
export const chartProviderPages = {
  '/chart-library': page(
    'Pustaka Grafik',
    html`<p>Grafik, indikator, dan alat gambar yang digunakan aplikasi QIVA.</p>`,
  ),
  '/chart-provider/markets/currencies/': marketPage('Forex', 'FOREX'),
  '/chart-provider/markets/futures/quotes-all/': marketPage('Komoditas', 'COMMODITY'),
  '/chart-provider/markets/indices/quotes-major/': marketPage('Indeks', 'INDEX'),
};
