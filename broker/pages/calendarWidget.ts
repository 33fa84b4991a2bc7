import { REGIONS, RELEASES } from '../fixtures/economicEvents';
import { html } from './html';
import { page } from './page';

const IMPACT = { high: 'High', medium: 'Medium', low: 'Low' };

const rows = Object.entries(REGIONS)
  .map(([currency, { time }], index) => ({ currency, time, release: RELEASES[index % RELEASES.length]! }))
  .sort((one, other) => one.time.localeCompare(other.time))
  .map(
    ({ currency, time, release: [title, level, usual, unit] }) =>
      html`<tr>
        <td>${time}</td>
        <td><b>${currency}</b> ${title}<br /><span class="note">${IMPACT[level]} impact</span></td>
        <td>${usual}${unit}</td>
      </tr>`,
  );

/** Stands in for an outside provider's calendar. */
export const calendarWidget = page(
  "Today's Events",
  html`<table>
    <tr>
      <th style="width: 60px">WIB</th>
      <th>Event</th>
      <th>Forecast</th>
    </tr>
    ${rows}
  </table>`,
);
