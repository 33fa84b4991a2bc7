import { documentAttribute } from '../../../broker/api/ekyc/documents';
import { LOGINS } from '../../../broker/fixtures/logins';
import { pressShutter } from '../../camera';
import type { Screen } from '../screen';
import { pressing } from '../steps';

const turning = (turns: number) => pressing(...Array<string>(turns).fill('Lanjut'));

const documents = (state: string, steps?: Screen['steps']): Screen => ({
  page: 'DocumentListing',
  state,
  client: 'demo',
  params: { liveAccountType: 'full_cdd', nationality_type_id: 1 },
  steps,
});

const step = (screen: string, state: string, steps?: Screen['steps'], typeAccount = 'full'): Screen => ({
  page: 'CreateLiveAccountFullCdd',
  state: `closing, ${state}`,
  client: 'live',
  params: { screen, typeAccount },
  steps,
});

const call = (state: string, ...buttons: string[]): Screen => ({
  page: 'Callme',
  state,
  client: 'live',
  params: { dataAccount: { live_id: 4202, process_id: 4202 } },
  prepare: (control) =>
    control(`PATCH users/${LOGINS.live.email}`, { accounts: { 700202: { status: 'process' } } }),
  steps: async (page, control) => {
    await control('PUT backoffice', { held: true });
    await pressing(...buttons)(page);
  },
});

/** Offers hours for a call today, however late it is. */
const withHours =
  (...buttons: string[]): Screen['steps'] =>
  async (page, control) => {
    const data = { '09:00': {}, '10:00': {}, '11:00': {} };
    await control('POST replies', { path: 'check-time-call-later', status: 200, body: { status: 1, data } });
    await control('POST replies', { path: 'ekyc/call-later', status: 200, body: { status: 1 } });
    await pressing('Jadwalkan Verifikasi', ...buttons)(page);
  };

export const screens: Screen[] = [
  documents('cards'),
  documents('guidance', pressing('Foto NPWP')),
  documents('selfie guidance', pressing('Foto Diri')),
  documents('selfie camera', async (page) => {
    await pressing('Foto Diri', 'Ambil Foto')(page);
    await page.getByTestId('btn_AmbilFoto').waitFor();
  }),
  {
    page: 'cameraScreen',
    state: 'preview',
    client: 'demo',
    params: { screenType: 'ktp' },
    steps: pressShutter,
  },
  step('Perjanjian', 'agreement'),
  step('Perjanjian', 'dispute forum', async (page) => {
    await turning(6)(page);
    await page.getByRole('radio').last().scrollIntoViewIfNeeded();
  }),
  step('Perjanjian', 'risk example', async (page) => {
    await turning(2)(page);
    await page.getByText('1.0840').scrollIntoViewIfNeeded();
  }),
  step('Perjanjian', 'wide table', turning(8)),
  step('Perjanjian', 'data consent', turning(9)),
  step('Tinjauan', 'review', pressing('Foto Dokumen', 'Data Identitas')),
  step('TinjauanSecond', 'stored data', undefined, 'full_second_account'),
  step('TinjauanSecond', 'upgrade offer', pressing('Gunakan Data Ini'), 'simple'),
  step('PerjanjianVideo', 'video'),
  call('intro'),
  call('calling', 'Telepon Saya Sekarang'),
  { ...call('failed', 'Telepon Saya Sekarang'), lost: /call-now/ },
  call('schedule', 'Jadwalkan Verifikasi'),
  { ...call('hours'), steps: withHours('Jam') },
  { ...call('scheduled'), steps: withHours('Jam', 'Select', 'Jadwalkan Verifikasi') },
  {
    page: 'successPage',
    client: 'demo',
    params: {
      dataContent: {
        data: {
          info: { account: '700501', is_auto_approve: true },
          content_text: '<p>Akun Live Anda sudah aktif.</p>',
        },
      },
    },
  },
  {
    page: 'DocumentListingNotif',
    client: 'demo',
    params: { attributesData: { id: 1, attributes: [documentAttribute('', 'document_photo')] } },
  },
  { page: 'informationBankNotif', client: 'demo', steps: pressing('Kirim') },
  { page: 'SuksesReupload', client: 'demo' },
];
