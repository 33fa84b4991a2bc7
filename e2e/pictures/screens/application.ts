import type { Page } from '@playwright/test';
import type { StepName } from '../../../src/model/registration';
import { submitStep } from '../../application';
import type { Screen } from '../screen';

const toPassword = (page: Page) => page.getByRole('button', { name: 'Pilih Akun' }).nth(1).click();

const entry = (state: string, steps?: Screen['steps']): Screen => ({
  page: 'CreateLiveAccountRevamp',
  state: `apply ${state}`,
  client: 'demo',
  steps,
});

/** The live client has every answer stored, the demo client none. */
const step = (screen: StepName, client: Screen['client'], more?: Partial<Screen>): Screen => ({
  page: 'CreateLiveAccountFullCdd',
  state: `apply ${screen}`,
  params: { screen, typeAccount: 'full' },
  client,
  ...more,
});

const identity = (state: string, liveAccountType: string, more?: Partial<Screen>): Screen => ({
  page: 'IdentityData',
  state: `apply ${state}`,
  params: { liveAccountType, nationality_type_id: 1, under21Check: state === 'under 21' },
  client: 'demo',
  ...more,
});

export const screens: Screen[] = [
  entry('types'),
  { ...entry('loading'), silent: /live-transaction-type/ },
  entry('password', async (page) => {
    await toPassword(page);
    await page.getByTestId('btn_next').click();
  }),
  entry('nationality', async (page) => {
    await toPassword(page);
    for (const field of ['inp_password', 'inp_confirm_password'])
      await page.getByTestId(field).fill('Rahasia#2026');
    await page.getByTestId('btn_next').click();
  }),
  identity('under 21', 'full_cdd'),
  identity('upgrade', 'upgrade', { client: 'live' }),
  identity('parent statement', 'edit_full_cdd', {
    client: 'live',
    steps: async (page, control) => {
      const reply = (name: string, data: object) =>
        control('POST replies', { path: `/v3/ekyc/${name}-store`, status: 200, body: { status: 1, data } });
      await reply('standard-cdd', { detail: { is_age_under_21: true } });
      await reply('parent-statement', {
        content_html: {
          id: '<div>Orang tua atau wali saya:<ul><li>menyetujui pembukaan Akun Live atas nama saya.</li></ul></div>',
        },
      });
      await submitStep(page);
      await page.getByRole('dialog').getByRole('button', { name: 'Lanjut' }).click();
    },
  }),
  step('DataPribadi', 'demo', { steps: submitStep }),
  step('Tujuan', 'live'),
  step('DataPekerjaan', 'live'),
  step('InformasiHarta', 'live', {
    params: { screen: 'InformasiHarta', typeAccount: 'edit Informasi Harta' },
  }),
  step('KontakDarurat', 'demo'),
  step('InformasiBank', 'live', {
    steps: async (page) => {
      await page.getByTestId('inp_nama_pemilik_rekening').fill('Budi S');
      await submitStep(page);
    },
  }),
  step('DataDomisili', 'demo'),
  step('UnggahDokumen', 'demo'),
  { page: 'EditRegisterForm', state: 'apply', client: 'live', params: { editType: 'dataIdentitas' } },
  { page: 'RegisterDemo', state: 'apply', client: 'demo' },
  {
    page: 'CreateLiveAccountIntroduction',
    state: 'apply',
    client: 'demo',
    steps: async (page) => {
      await page.getByTestId('inp_select_tipe_account').click();
      await page.getByRole('radio', { name: 'Pro Rebate' }).click();
    },
  },
  {
    page: 'claSelectDocument',
    state: 'apply',
    client: 'demo',
    params: {
      accountPreparation: {
        data: {
          client: { age: 19 },
          content_html: {
            id: '<p class="bold fontsize16">Siapkan dokumen Anda</p><ul><li>KTP atau paspor</li><li>Kartu Keluarga</li></ul>',
          },
        },
      },
    },
  },
];
