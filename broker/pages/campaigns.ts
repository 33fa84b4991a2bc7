import { Router } from 'express';
import { numberWithCommas } from '@/pure/numbers';
import { enteredAccount, standings } from '../api/home/competition';
import { PROMO_STEPS } from '../api/home/promoPoints';
import type { Broker } from '../broker';
import { grid } from '../fixtures/agreements/markup';
import type { World } from '../world';
import { html } from './html';
import { page } from './page';
import { type Motif, picturePath } from './pictures';

const picture = (motif: Motif) =>
  html`<img
    src="${picturePath(motif, { size: '640x260' })}"
    alt=""
    width="640"
    style="aspect-ratio: 640 / 260"
  />`;

const table = (head: string[], rows: unknown[][]) => html`<div class="card">${grid(head, ...rows)}</div>`;

const rules = (...items: string[]) =>
  html`<h2>Syarat dan ketentuan</h2>
    <ol>
      ${items.map((item) => html`<li>${item}</li>`)}
    </ol>
    <p class="note">Perdagangan kontrak berjangka berisiko tinggi. Sesuaikan volume dengan modal Anda.</p>`;

const glintara = page(
  'Glintara',
  html`${picture('trophy')}
    <p>Kumpulkan lot sepanjang musim dan raih hadiah utama dari QIVA.</p>
    ${rules('Berlaku untuk semua Akun Live.', 'Lot dihitung saat posisi ditutup.')}`,
);

const PAGES: Record<string, string> = {
  '/site/glintara': glintara,
  '/site/glintara-mobile': glintara,
  '/site/free-swap': page(
    'Free Swap',
    html`${picture('gift')}
      <p>Tahan posisi Anda lebih lama tanpa biaya swap.</p>
      ${rules('Berlaku untuk Akun Live.', 'Aktifkan dari menu Akun Saya.')}`,
  ),
  '/site/trading-challenge-mobile': page(
    'Trading 5 Lot, Raih 2,500 Poin',
    html`${picture('gift')}
      <p>Setiap lot yang Anda selesaikan dalam 30 hari bernilai 500 Poin Rewards.</p>
      ${table(
        ['Target', 'Total poin'],
        [1, 2, 3, 4, 5].map((lots) => [`${lots} lot`, numberWithCommas(lots * 500)]),
      )}
      ${rules('Berlaku untuk Akun Live dengan balance minimal $1,000.', 'Lot dihitung saat posisi ditutup.', 'Setiap akun dapat mengikuti challenge satu kali.')}`,
  ),
  '/site/promo-point-mobile': page(
    'Kumpulkan 5,000 Poin Rewards',
    html`${picture('gift')}
      <p>Makin banyak Anda trading, makin banyak poin yang dapat ditukar dengan hadiah.</p>
      ${table(
        ['Target', 'Poin'],
        PROMO_STEPS.slice(1).map(({ lots, points }) => [`${lots} lot`, numberWithCommas(points)]),
      )}
      ${rules('Berlaku untuk Akun Live yang terpilih, selama 30 hari.', 'Lot dihitung saat posisi ditutup.')}`,
  ),
  '/site/nimbo-vps-mobile': page(
    'Nimbo VPS',
    html`${picture('indices')}
      <p>Jalankan Expert Advisor Anda 24 jam sehari, bahkan saat ponsel dan komputer Anda mati.</p>
      ${table(
        ['Spesifikasi', ''],
        [
          ['Prosesor', '2 vCPU'],
          ['Memori', '2 GB'],
          ['Latensi', '< 5 ms'],
        ],
      )}
      ${rules('Tersedia untuk Akun Live yang aktif.', 'Satu VPS untuk setiap nasabah.')}`,
  ),
  '/site/kejutan-trading': page(
    'Kejutan Trading',
    html`${picture('gold')}
      <p>Setiap 1 lot memberi Anda satu kupon undian emas 10 gram, yang diundi pada akhir bulan.</p>
      <a class="button secondary" href="/site/clientarea/kejutan-trading-info" target="_blank"
        >Info Selengkapnya</a
      >`,
  ),
  '/site/clientarea/kejutan-trading-info': page(
    'Info Kejutan Trading',
    html`${picture('gold')}
    ${rules('Kupon dihitung dari posisi Akun Live yang ditutup pada bulan berjalan.', 'Pemenang dihubungi melalui email terdaftar.', 'Pajak hadiah ditanggung oleh QIVA.')}`,
  ),
};

const competitionPage = (world: World, token: unknown) => {
  const client = world.sessions.use(token)?.client;
  if (!client)
    return page('Sesi Anda telah habis', html`<p>Silakan buka kembali halaman ini dari aplikasi.</p>`);
  const own = enteredAccount(world, client)?.login;
  const rows = standings(world).map(({ rank_no, account, total_profit_percentage }) => [
    rank_no,
    account === own ? html`<b>${account} (Anda)</b>` : account,
    `${total_profit_percentage}%`,
  ]);
  return page(
    'QIVA Trading Competition',
    html`${picture('trophy')}
      <p>Raih persentase profit tertinggi dan menangkan total hadiah $10,000.</p>
      ${table(
        ['Juara', 'Hadiah'],
        [
          ['Pertama', '$5,000'],
          ['Kedua', '$3,000'],
          ['Ketiga', '$2,000'],
        ],
      )}
      <h2>Peringkat terkini</h2>
      ${table(['#', 'Akun', 'Profit'], rows)}
      ${rules('Satu Akun Live untuk setiap peserta, dengan equity minimal $500.', 'Profit dihitung dari equity saat mendaftar.')}`,
  );
};

/** The pages behind Home's banners and campaign cards. */
export const campaignPages = (broker: Broker) =>
  Router()
    .get('/site/trade-comp-mobile', ({ query }, res) => {
      res
        .type('html')
        .set('Referrer-Policy', 'no-referrer')
        .send(competitionPage(broker.world, query.xaccess));
    })
    .get(Object.keys(PAGES), ({ path }, res) => {
      res.type('html').send(PAGES[path]);
    });
