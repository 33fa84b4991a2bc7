import { Router } from 'express';
import { sum } from '../api/referral/dashboard/network';
import { clientsUnder, PARTNER_AGREEMENT, partnerOf, statusOf } from '../api/referral/dashboard/partner';
import { partnerBehind } from '../api/referral/dashboard/referred';
import type { Broker } from '../broker';
import type { Client } from '../clients';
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

const invalidLink = page(
  'Link Tidak Berlaku',
  html`<p>Link referral ini tidak ditemukan atau sudah tidak aktif.</p>`,
);

/** `query` carries the partner's code into the app. */
const invitation = (text: string, query = '', isForLive = false) =>
  page(
    'Trading bersama QIVA',
    html`<p>${text} Buka Akun Demo di aplikasi QIVA dan mulai berlatih tanpa risiko.</p>
      <a class="button" href="/links/signup${query}" target="_top">Daftar Sekarang</a>
      ${
        isForLive
          ? html`<a class="button secondary" href="/links/createLiveAccount${query}" target="_top"
              >Sudah terdaftar? Buka Akun Live</a
            >`
          : ''
      }`,
  );

const signInPage = (refusal = '') =>
  page(
    'Dashboard Referral QIVA',
    html`<p>Masuk dengan email dan password akun QIVA Anda.</p>
      <form method="post">
        <label>Email<input name="email" type="email" autocomplete="username" required /></label>
        <label
          >Password<input name="password" type="password" autocomplete="current-password" required
        /></label>
        <button>Masuk</button>
      </form>
      <p role="alert"><br />${refusal}</p>`,
  );

const dashboard = (client: Client) => {
  const { accounts, leads, subReferrals, isGold } = partnerOf(client);
  return page(
    'Dashboard Referral QIVA',
    html`<p>${client.user.personal_info.name}</p>
      <div class="card">
        ${grid(
          ['Klien', 'Leads', ...(isGold ? ['Sub-Referral'] : [])],
          [clientsUnder(client), leads.length, ...(isGold ? [subReferrals.length] : [])],
        )}
      </div>
      <h2>Klien Saya</h2>
      ${
        accounts.length
          ? html`<div class="card">
              ${grid(['Nama', 'No. Akun', 'Lot'], ...accounts.map(({ name, account, trades }) => [name, account, sum(trades.map(({ lot }) => lot))]))}
            </div>`
          : html`<p>Belum ada klien. Bagikan link referral Anda dari aplikasi.</p>`
      }`,
  );
};

/** The pages that a partner's dashboard shows or links to, and the web site's own dashboard. */
export const partnerPages = (broker: Broker) =>
  Router()
    .get('/site/referral-banner-4-mobile-view', (_req, res) => {
      res.type('html').send(banner);
    })
    .get('/site/referral-info-4-mobile-view', (_req, res) => {
      res.type('html').send(info);
    })
    .get(PARTNER_AGREEMENT, (_req, res) => {
      res.type('html').send(agreement);
    })
    .get('/site{/:kind}/r/:alias', ({ params: { kind, alias }, query }, res) => {
      const partner = partnerBehind(broker.world, alias);
      if (!partner) return void res.status(404).type('html').send(invalidLink);
      const code = new URLSearchParams({ type: 'referral', sales_code: partnerOf(partner).alias });
      if (query.m) code.set('m', String(query.m));
      const text = `${partner.user.personal_info.name} mengundang Anda.`;
      res.type('html').send(invitation(text, `?${code}`, !kind));
    })
    .get('/site/widget-referral-live/:token', (_req, res) => {
      res.type('html').send(invitation('Anda diundang oleh mitra kami.'));
    })
    .get(['/partners', '/partners/dashboard'], (_req, res) => {
      res.type('html').send(signInPage());
    })
    .post(['/partners', '/partners/dashboard'], ({ body }, res) => {
      const client = broker.world.findClient(body.email);
      res.type('html');
      if (!client || client.password !== body.password)
        res.send(signInPage('Email atau password Anda salah.'));
      else if (statusOf(client) !== 'active')
        res.send(signInPage('Akun ini tidak memiliki Akun Referral yang aktif.'));
      else res.send(dashboard(client));
    });
