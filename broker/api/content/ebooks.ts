import { Router } from 'express';
import type { EbookDetail, EbookRecord, FileParts } from '@/model/content';
import { accepts, numeric, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { pdf } from '../../pages/pdf';
import { picturePath } from '../../pages/pictures';
import { refuseUnless } from '../../refusal';
import { COURSES } from './courses';

const FOLDER = '/files/ebooks/';
const ATTACHMENT_IDS_FROM = 500;

/** Each is the companion of a course, with a chapter for every video. */
const EBOOKS = [
  [
    'Panduan Lengkap Trading Forex',
    'Semua yang perlu Anda ketahui sebelum transaksi pertama, dari membaca harga hingga menghitung margin.',
  ],
  ['Rahasia Trading Emas', 'Kenali apa yang menggerakkan harga emas dan kapan peluang terbaiknya muncul.'],
  ['Menjaga Modal Anda', 'Tiga kebiasaan sederhana yang membuat trader bertahan lama di pasar.'],
  [
    'Buku Saku Analisis Teknikal',
    'Level, pola, dan indikator yang paling sering dipakai, dijelaskan dengan ringkas.',
  ],
  [
    'Membaca Berita Ekonomi',
    'Cara menerjemahkan data ekonomi dan keputusan bank sentral menjadi rencana trading.',
  ],
].map(([title = '', summary = ''], index) => ({
  id: index + 1,
  title,
  summary,
  course: COURSES[index]!,
  fileName: `${title.toLowerCase().replaceAll(' ', '-')}.pdf`,
}));

type Book = (typeof EBOOKS)[number];

const cover = ({ title, course }: Book) => picturePath(course.motif, { headline: title, size: '360x500' });

const bookOf = (id: number) => {
  const book = EBOOKS.find((one) => one.id === id);
  refuseUnless(book, 'E-Book tidak ditemukan.');
  return book;
};

export const ebooks = signedIn({
  'GET /v3/ebook/list': accepts(
    { query: { 'search[title]': text.optional() } },
    ({ origin, query }): EbookRecord[] =>
      EBOOKS.filter(({ title }) =>
        title.toLowerCase().includes(query['search[title]']?.trim().toLowerCase() ?? ''),
      ).map((book) => ({
        id: book.id,
        title: book.title,
        content: book.summary,
        file_url: origin + cover(book),
        attachments: [{ id: ATTACHMENT_IDS_FROM + book.id }],
      })),
  ),

  'GET /v3/ebook/view': accepts({ query: { id: numeric } }, ({ origin, query }): EbookDetail => {
    const book = bookOf(query.id);
    const chapters = book.course.videos.map(({ title }) => `<li>${title}</li>`).join('');
    return {
      title: book.title,
      content: `<p>${book.summary}</p><p><strong>Isi buku ini:</strong></p><ul>${chapters}</ul>`,
      created_date: `${book.id + 10} Feb 2025`,
      file_host: origin,
      file_path: '/',
      file_name: cover(book).slice(1),
    };
  }),

  'GET /v3/ebook/view-attachments': accepts({ query: { id: numeric } }, ({ origin, query }): FileParts => ({
    file_host: origin,
    file_path: FOLDER,
    file_name: bookOf(query.id - ATTACHMENT_IDS_FROM).fileName,
  })),
});

export const ebookFiles = Router().get(`${FOLDER}:name`, ({ params }, res, next) => {
  const book = EBOOKS.find(({ fileName }) => fileName === params.name);
  if (!book) return next();
  const chapters = book.course.videos.map(({ title, text: lesson }, index) => ({
    heading: `${index + 1}. ${title}`,
    paragraphs: [lesson, 'Latihan: tonton videonya di QIVA Academy, lalu coba sendiri di Akun Demo Anda.'],
  }));
  res
    .attachment(book.fileName)
    .send(pdf([{ heading: book.title, paragraphs: [book.summary, 'QIVA Academy'] }, ...chapters]));
});
