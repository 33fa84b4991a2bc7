import { Router } from 'express';
import { theme } from '@/ui/theme';
import { html } from './html';
import { page } from './page';

const agreement = (title: string, name: string, summary: string) => ({
  title,
  path: `/files/documents/${name}.html`,
  content: page(
    title,
    html`<p>${summary}</p>
      <p class="note">Disetujui secara elektronik oleh Nasabah.</p>`,
  ),
});

const photo = (title: string, name: string, shapes: string) => ({
  title,
  path: `/files/documents/${name}.svg`,
  content: `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="480" viewBox="0 0 60 60" fill="${theme.blue1}"><rect width="60" height="60" fill="${theme.profitBg}"/>${shapes}</svg>`,
});

/** What is on file for every live account. */
export const DOCUMENTS = [
  agreement(
    'Perjanjian Pemberian Amanat',
    'perjanjian',
    'Nasabah memberi amanat kepada Pialang untuk meneruskan transaksinya.',
  ),
  agreement(
    'Pemberitahuan Adanya Risiko',
    'risiko',
    'Perdagangan kontrak berjangka berisiko tinggi, dan kerugian dapat mencapai seluruh dana Nasabah.',
  ),
  agreement(
    'Peraturan Perdagangan',
    'peraturan',
    'Transaksi mengikuti spesifikasi kontrak, jam perdagangan, dan biaya yang diumumkan Pialang.',
  ),
  photo(
    'KTP/Passport',
    'ktp',
    `<rect x="6" y="15" width="48" height="30" rx="3" fill="${theme.white}"/><circle cx="43" cy="27" r="4"/><path d="M36 39a7 7 0 0 1 14 0zM11 22h19v2H11zM11 28h15v2H11zM11 34h17v2H11z"/>`,
  ),
  photo('Foto Terkini', 'foto', '<circle cx="30" cy="24" r="10"/><path d="M10 60a20 22 0 0 1 40 0z"/>'),
];

export const documents = Router().get('/files/documents/:name', ({ path, params }, res, next) => {
  const document = DOCUMENTS.find((one) => one.path === path);
  if (document) res.type(params.name).send(document.content);
  else next();
});
