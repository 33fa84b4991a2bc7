import { createNetwork, sum } from '../api/referral/dashboard/network';
import { grid } from '../fixtures/agreements/markup';
import { html } from './html';
import { page } from './page';
import { picturePath } from './pictures';

const banner = page(
  'Program Referral QIVA',
  html`<img src="${picturePath('gift', { headline: 'Ajak teman, raih komisi', size: '720x360' })}" alt="" />
    <p>Perkenalkan QIVA kepada relasi Anda, dan terima komisi dari setiap lot yang mereka transaksikan.</p>
    <h2>Cara bergabung</h2>
    <ol>
      <li>Isi data diri dan rekening komisi.</li>
      <li>Unggah foto identitas dan NPWP.</li>
      <li>Setujui perjanjian, lalu bagikan link Anda.</li>
    </ol>
    <p class="note">Pendaftaran gratis dan diproses dalam 1 hari kerja.</p>`,
);

const { accounts, leads, subReferrals } = createNetwork();

/** The web site's own dashboard, of the fixtures' partner. */
const webDashboard = page(
  'Dashboard Referral QIVA',
  html`<div class="card">
      ${grid(['Klien', 'Leads', 'Sub-Referral'], [new Set(accounts.map(({ email }) => email)).size, leads.length, subReferrals.length])}
    </div>
    <h2>Klien Saya</h2>
    <div class="card">
      ${grid(['Nama', 'No. Akun', 'Lot'], ...accounts.map(({ name, account, trades }) => [name, account, sum(trades.map(({ lot }) => lot))]))}
    </div>`,
);

export const referralPages = {
  '/site/referral-banner-4-mobile-view': banner,
  '/partners': webDashboard,
  '/partners/dashboard': webDashboard,
};
