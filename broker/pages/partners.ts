import { Router } from 'express';
import { html } from './html';
import { page } from './page';

export const PARTNER_AGREEMENT = '/site/perjanjian-referral';

const info = page(
  'Program Referral QIVA',
  html`<p>Ajak teman Anda trading di QIVA dan dapatkan komisi dari setiap lot yang mereka transaksikan.</p>
    <h2>Cara kerja</h2>
    <ol>
      <li>Bagikan link referral Anda.</li>
      <li>Teman yang mendaftar tampil di Leads, dan di Klien Saya setelah membuka Akun Live.</li>
      <li>Komisi dihitung setiap hari dan dibayarkan ke rekening pilihan Anda.</li>
    </ol>
    <h2>Rebate</h2>
    <div class="card">
      <table>
        <tr>
          <td>Silver Partner</td>
          <td>20%</td>
        </tr>
        <tr>
          <td>Gold Partner</td>
          <td>30%</td>
        </tr>
      </table>
    </div>
    <h2>Markup dan take</h2>
    <p>Markup adalah tambahan pada komisi klien Anda. Take adalah bagian darinya yang Anda terima.</p>`,
);

const agreement = page(
  'Perjanjian Referral',
  html`<p>Referral memperkenalkan calon nasabah kepada QIVA dan menerima komisi atas transaksi mereka.</p>
    <p class="note">Disetujui secara elektronik oleh Referral.</p>`,
);

const invitation = page(
  'Trading bersama QIVA',
  html`<p>
    Anda diundang oleh mitra kami. Buka Akun Demo di aplikasi QIVA dan mulai berlatih tanpa risiko.
  </p>`,
);

/** The pages that a partner's dashboard shows or links to. */
export const partnerPages = Router()
  .get('/site/referral-info-4-mobile-view', (_req, res) => {
    res.type('html').send(info);
  })
  .get(PARTNER_AGREEMENT, (_req, res) => {
    res.type('html').send(agreement);
  })
  .get(['/site{/demo}{/app}/r/:alias', '/site/widget-referral-live/:token'], (_req, res) => {
    res.type('html').send(invitation);
  });
