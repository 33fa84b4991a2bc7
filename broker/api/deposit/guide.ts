import type { HowToDepositConfig } from '@/model/guide';

export const BANKS = [
  { id: 1, name: 'Nusantara', code: '901', colour: '#1d4f9c' },
  { id: 2, name: 'Merdeka', code: '902', colour: '#b3261e' },
  { id: 3, name: 'Samudra', code: '903', colour: '#0b7a83' },
];
export const OTHER_BANK = { id: 99, name: 'Lainnya' };

export const logoPath = (name: string) => `/site/deposit/logos/${name}.svg`;

const items = (lines: string[]) => lines.map((line) => `<li>${line}</li>`).join('');
const steps = (...lines: string[]) => `<ol>${items(lines)}</ol>`;

export const warning = (...lines: string[]) =>
  `<div class="text-danger"><p class="title-danger">Perhatian</p><ul class="danger-list">${items(lines)}</ul></div>`;

const instructions = (bank: string, menu: string, ...last: string[]) =>
  Object.entries({
    'Mobile Banking': `Masuk ke aplikasi ${bank}.`,
    'Internet Banking': `Masuk ke situs internet banking ${bank}.`,
    ATM: 'Masukkan kartu dan PIN Anda.',
  }).map(([label, first]) => ({
    label,
    description_id: steps(first, `Pilih menu <strong>${menu}</strong>.`, ...last),
  }));

const section = (title: string, ...parts: string[]) => ({
  content: `<p class="title-text">${title}</p>${parts.join('')}`,
});

export const depositGuide = (origin: string): HowToDepositConfig => {
  const banks = [...BANKS, OTHER_BANK].map(({ id, name }) => ({
    id,
    name,
    fullName: `Bank ${name}`,
    isOther: id === OTHER_BANK.id,
    yours: id === OTHER_BANK.id ? 'bank Anda' : `Bank ${name}`,
  }));
  return {
    virtual_account: {
      id: section(
        'Deposit melalui Virtual Account',
        steps(
          'Pilih Akun Live, lalu pilih <strong>Virtual Account</strong>.',
          'Pilih bank yang Anda gunakan.',
          'Salin nomor Virtual Account dan transfer ke nomor tersebut.',
          'Dana masuk otomatis ke akun Anda.',
        ),
        warning('Setiap Akun Live memiliki nomor Virtual Account sendiri.'),
      ),
      guide: Object.fromEntries(
        banks.map(({ id, name, fullName, isOther, yours }) => [
          id,
          {
            id,
            bank_name: name,
            bank_full_name: fullName,
            bank_image_url: origin + logoPath(name),
            instructions: instructions(
              yours,
              isOther ? 'Transfer Antar Bank' : 'Virtual Account',
              'Masukkan nomor Virtual Account dan jumlah deposit.',
              'Periksa nama akun, lalu konfirmasi.',
            ),
          },
        ]),
      ),
    },
    manual_transfer: {
      id: section(
        'Deposit melalui transfer manual',
        steps(
          'Pilih Akun Live, lalu pilih <strong>Transfer Manual</strong>.',
          'Pilih rekening Anda dan isi jumlah deposit.',
          'Transfer ke rekening tujuan, dengan nomor akun QIVA di berita transfer.',
          'Upload bukti transfer.',
        ),
        `<p>Butuh bantuan? Kunjungi <a href="${origin}/help/hc/id">Pusat Bantuan</a>.</p>`,
        warning('Deposit dari rekening pihak ketiga akan dikembalikan.'),
      ),
      guide: banks.map(({ fullName, yours }) => ({
        bank_name: fullName,
        instructions: instructions(
          yours,
          'Transfer',
          'Masukkan nomor rekening tujuan dan total transfer.',
          'Isi berita dengan nomor akun QIVA, lalu simpan bukti transfer.',
        ),
      })),
    },
    ewallet: {
      id: section(
        'Deposit melalui E-Wallet',
        steps(
          'Pilih Akun Live, lalu pilih <strong>E-Wallet</strong>.',
          'Hubungkan akun OVO, DANA, atau LinkAja Anda.',
          'Isi jumlah deposit dan konfirmasi pembayaran.',
        ),
        warning('Biaya deposit ditambahkan ke total pembayaran.'),
      ),
    },
  };
};
