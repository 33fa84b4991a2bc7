import { expect, type Page } from '@playwright/test';
import { pressShutter } from './camera';
import { press, shownText } from './find';

/** Earlier steps stay mounted under the one in front. */
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true }).last();

const fill = async (page: Page, texts: Record<string, string>) => {
  for (const [name, text] of Object.entries(texts)) await shown(page, `inp_${name}`).fill(text);
};

const choose = async (page: Page, options: Record<string, string>) => {
  for (const [name, option] of Object.entries(options)) {
    await shown(page, `inp_select_${name}`).click();
    await page.getByRole('dialog').getByRole('radio', { name: option, exact: true }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
};

export const submitStep = (page: Page) => shown(page, 'btn_submit').click();

/** From the cards of the entry screen to the photos. "Ultra Low" has the simple application. */
export const startApplication = async (page: Page, type = 'Standard', nationality = 'WNI') => {
  await page.getByRole('tab', { name: type, exact: true }).click();
  await page.locator(':not([inert]) > * > [aria-label="Pilih Akun"]').click();
  await fill(page, { password: 'Rahasia#2026', confirm_password: 'Rahasia#2026' });
  await shown(page, 'btn_next').click();
  await page.getByRole('radio', { name: nationality }).click();
  await shown(page, 'btn_next').click();
};

/** The date sheet starts at today. */
const pickBirthDate = async (page: Page, yearsAgo: number) => {
  await shown(page, 'inp_date_of_birth').click();
  const years = page.getByRole('slider').last();
  const now = Number(await years.getAttribute('aria-valuetext'));
  await years.focus();
  for (let step = 0; step < yearsAgo; step++) await page.keyboard.press('ArrowUp');
  await expect(years).toHaveAttribute('aria-valuetext', String(now - yearsAgo));
  await page.getByRole('button', { name: 'Select', exact: true }).click();
};

export const fillIdentity = async (page: Page, { hasNpwp = true } = {}) => {
  await fill(page, {
    identity_no: '3273015704900007',
    place_of_birth: 'Bandung',
    address: 'Jl. Dago No. 12',
  });
  await pickBirthDate(page, 30);
  if (hasNpwp) await fill(page, { npwp_no: '092542943407000' });
  await choose(page, {
    gender: 'Perempuan',
    job: 'Wiraswasta',
    country: 'Indonesia',
    province: 'Jawa Barat',
  });
  await choose(page, { kabupaten: 'Kota Bandung', kecamatan: 'Coblong', kelurahan: 'Dago' });
};

/** Aged 19, and living abroad. */
export const fillYoungForeigner = async (page: Page) => {
  await fill(page, { identity_no: 'K1234567', place_of_birth: 'Ipoh', address: '12 Jalan Ampang' });
  await pickBirthDate(page, 19);
  await choose(page, { gender: 'Perempuan', job: 'Wiraswasta', country: 'Malaysia' });
  await fill(page, { zip_code: '50450' });
};

/** Each fills in its step for the demo client, without submitting it. */
const fillStep = {
  DataPribadi: async (page: Page) => {
    await fill(page, { mother_name: 'Sri Mulyati' });
    await choose(page, { home_owner_status: 'Milik Sendiri', marital_type: 'Belum Menikah' });
  },
  Tujuan: (page: Page) => choose(page, { purpose: 'Investasi', wealth_income: 'Hasil Usaha' }),
  DataPekerjaan: async (page: Page) => {
    await choose(page, { wealth_income_type: 'Rp100–250 juta' });
    await fill(page, {
      job_company_name: 'Batik Lestari',
      job_company_field: 'Tekstil',
      job_position: 'Pemilik',
    });
    await fill(page, { job_exp_year: '6', job_address: 'Jl. Braga No. 8, Bandung' });
  },
  InformasiHarta: (page: Page) => fill(page, { wealth_house_location: 'Bandung', wealth_total: '750000000' }),
  KontakDarurat: async (page: Page) => {
    await fill(page, { emergency_name: 'Agus Lestari', emergency_address: 'Jl. Cihampelas No. 45' });
    await fill(page, { emergency_phone: '081298765432', emergency_relation: 'Kakak' });
  },
  InformasiBank: async (page: Page) => {
    await choose(page, { nama_bank: 'Bank Merdeka', jenis_rekening: 'Tabungan', kurs: 'IDR' });
    await fill(page, {
      no_rekening: '1270001234567',
      nama_pemilik_rekening: 'Dewi Larasati',
      nama_cabang: 'Dago',
    });
  },
};

export const openEntry = async (page: Page) => {
  await page.getByRole('tab', { name: 'Lainnya' }).click();
  await page.getByTestId('btn_create_live').click();
};

export const takePhoto = async (page: Page, document: string) => {
  const card = page.getByTestId(`btn_document_${document}`).last();
  await card.click();
  await press(page, 'Ambil Foto');
  await pressShutter(page);
  await expect(card.getByRole('img', { name: 'Sudah difoto' })).toBeVisible();
};

export const photograph = async (page: Page, ...documents: string[]) => {
  for (const document of documents) await takePhoto(page, document);
  await submitStep(page);
};

const STEP_TITLES = {
  DataPribadi: 'Data Pribadi',
  Tujuan: 'Tujuan',
  DataPekerjaan: 'Data Pekerjaan',
  InformasiHarta: 'Informasi Harta',
  KontakDarurat: 'Kontak Darurat',
  InformasiBank: 'Informasi Bank',
};
export type Step = keyof typeof STEP_TITLES;
export const PROFILE_STEPS: Step[] = [
  'DataPribadi',
  'Tujuan',
  'DataPekerjaan',
  'InformasiHarta',
  'KontakDarurat',
];

export const waitForStep = (page: Page, step: Step) =>
  page.getByRole('heading', { name: STEP_TITLES[step], exact: true }).waitFor();

export const fillSteps = async (page: Page, ...steps: Step[]) => {
  for (const step of steps) {
    await waitForStep(page, step);
    await fillStep[step](page);
    await submitStep(page);
  }
};

export const turnPages = async (page: Page, turns: number) => {
  for (let turn = 0; turn < turns; turn++)
    await page.getByTestId('btn_next').filter({ visible: true }).click();
};

/** Turns to the last page, which is the consent to the use of data. */
export const readAgreements = async (page: Page, turns: number) => {
  await turnPages(page, turns);
  await expect(shownText(page, 'PERNYATAAN PENGGUNAAN DATA')).toBeVisible();
};

export const openSimpleAccount = async (page: Page) => {
  await openEntry(page);
  await startApplication(page, 'Ultra Low');
  await photograph(page, 'identity', 'photo');
  await fillIdentity(page, { hasNpwp: false });
  await submitStep(page);
  await fillSteps(page, 'InformasiBank');
  await readAgreements(page, 5);
  await submitStep(page);
  await expect(shownText(page, 'Pendaftaran akun 700501 berhasil!')).toBeVisible();
};

/** Today may have no hour left. At a month's end, turning the next wheel leads to the last bookable day. */
export const pickTomorrow = async (page: Page) => {
  const [today, tomorrow] = [new Date(), new Date(Date.now() + 86_400_000)];
  const name =
    tomorrow.getFullYear() !== today.getFullYear() ? 'Tahun' : tomorrow.getDate() === 1 ? 'Bulan' : 'Tanggal';
  const wheel = page.getByRole('slider', { name });
  const before = await wheel.getAttribute('aria-valuetext');
  await wheel.press('ArrowDown');
  await expect(wheel).not.toHaveAttribute('aria-valuetext', before!);
  await press(page, 'Select');
};
