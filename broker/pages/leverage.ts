import { Router } from 'express';
import { html } from './html';
import { page } from './page';

const explanation = (isActive: boolean) =>
  page(
    isActive ? 'High Leverage aktif' : 'Trading dengan margin lebih ringan',
    html`<p>
        ${isActive ? 'Akun Anda menggunakan leverage 1:400.' : 'Naikkan leverage akun Anda dari 1:100 menjadi 1:400.'}
      </p>
      <div class="card">
        <table>
          <tr>
            <th>Leverage</th>
            <th>Margin per $100,000</th>
          </tr>
          <tr>
            <td>1:100</td>
            <td>$1,000</td>
          </tr>
          <tr>
            <td>1:400</td>
            <td>$250</td>
          </tr>
        </table>
      </div>
      <h2>Syarat</h2>
      <ul>
        <li>Akun Live aktif dengan balance minimal $1,000.</li>
        <li>Menyetujui perjanjian adendum.</li>
      </ul>
      <p class="note">
        Leverage yang lebih tinggi memperbesar potensi keuntungan sekaligus risiko kerugian.
      </p>`,
  );

export const leverage = Router().get('/site/clientarea/leverageMobile', ({ query }, res) => {
  res.type('html').send(explanation(query.activeState === '1'));
});
