import { wrap } from './wrap';

const [WIDTH, HEIGHT, MARGIN] = [420, 595, 48];
const LINE_LETTERS = 58;

export interface PdfPage {
  heading: string;
  paragraphs: string[];
}

const show = (lines: string[]) => lines.map((line) => `(${line.replace(/[()\\]/g, '\\$&')}) '`).join('\n');

const contentOf = ({ heading, paragraphs }: PdfPage) =>
  [
    `0.29 0.64 0.41 rg 0 ${HEIGHT - 16} ${WIDTH} 16 re f`,
    `BT 0.15 0.19 0.24 rg ${MARGIN} ${HEIGHT - MARGIN} Td`,
    `/Bold 18 Tf 26 TL ${show(wrap(heading, 30))}`,
    `/Regular 11 Tf 18 TL ${show(paragraphs.flatMap((text) => ['', ...wrap(text, LINE_LETTERS)]))}`,
    'ET',
  ].join('\n');

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** An A5 booklet of plain Latin text, in the fonts that every PDF reader has. */
export const pdf = (pages: PdfPage[]) => {
  const numberOf = (page: number) => 3 + page * 2;
  const fonts = `<< /Regular ${font('Helvetica')} /Bold ${font('Helvetica-Bold')} >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, page) => `${numberOf(page)} 0 R`).join(' ')}] >>`,
    ...pages
      .map(contentOf)
      .flatMap((content, page) => [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Resources << /Font ${fonts} >> /Contents ${numberOf(page) + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ]),
  ];

  let body = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    table += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(body + table + trailer, 'latin1');
};
