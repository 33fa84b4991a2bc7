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

const webDashboard = page(
  'Dashboard Referral QIVA',
  html`<img src="${picturePath('trophy', { size: '720x300' })}" alt="" />
    <p>Klien, leads, dan komisi Anda ada di satu tempat.</p>
    <p class="note">Pada broker lokal, buka dashboard melalui pesan Referral di kotak masuk aplikasi.</p>`,
);

export const referralPages = {
  '/site/referral-banner-4-mobile-view': banner,
  '/partners': webDashboard,
  '/partners/dashboard': webDashboard,
};
