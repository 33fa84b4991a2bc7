import { act, fireEvent, screen } from '@testing-library/react-native';
import { dayjs } from '@/pure/dates';
import { getCurrentRoute, navigate, push } from '@/services/navigation';
import { openCameraScreen } from '@/services/photos';
import { advanceTime, type Answer, done, renderRoute } from '@/services/testing';
import { loadHtmlRenderer } from '@/ui/html/Html';
import { LayerHost } from '@/ui/sheets/Layer';
import { attributes, choose, press, startWith, type } from '../testing';
import IdentityData from './IdentityData';

jest.mock('@/services/photos');
jest.mock('@/pure/uploads');
jest.mock('@/ui/html/Html', () => ({ Html: () => null, loadHtmlRenderer: jest.fn(async () => {}) }));
jest.useFakeTimers();

const REGIONS = { 'propinsi_id*': 1, 'kabupaten_id*': 2, 'kecamatan_id*': 4, 'kelurahan_id*': 7 };
const STORED = {
  'date_of_birth*': '1990-01-01',
  address: 'Jl. Dago',
  country_id: 101,
  ...REGIONS,
  zip_code: '40135',
};

const WithDialogs = () => (
  <LayerHost>
    <IdentityData />
  </LayerHost>
);

const open = async (liveAccountType: string, stored = {}, answers: Parameters<typeof startWith>[0] = {}) => {
  const form = attributes({ ...STORED, ...stored });
  const bodies = await startWith({
    'simple-cdd-attributes': form,
    'standard-cdd-attributes': form,
    'upgrade-cdd-attributes': form,
    'upload-under21-attributes': done({
      attributes: [{ attribute: 'ktp_orang_tua_wali', label: 'KTP Wali' }],
    }),
    ...answers,
  });
  renderRoute('IdentityData', { IdentityData: WithDialogs }, { liveAccountType, nationality_type_id: 1 });
  await advanceTime(0);
  await advanceTime(0);
  return bodies;
};
const answer = async (label: string) => {
  fireEvent.press(screen.getByTestId(label));
  await advanceTime(0);
};

test('a domicile that was stored before is there again; "Tidak" empties it, and "Ya" brings it back', async () => {
  const bodies = await open('simple_cdd');
  expect(screen.getByTestId('Tidak')).toBeChecked();
  expect(screen.getByDisplayValue('Jl. Dago')).toBeTruthy();
  for (const label of ['Ya', 'Tidak']) await answer(label);
  expect(screen.queryByDisplayValue('Jl. Dago')).toBeNull();
  await answer('Ya');
  await advanceTime(1000);
  await press();
  expect(bodies('simple-cdd-store')[0]).toMatchObject({
    address: 'Jl. Dago',
    kelurahan_id: 7,
    zip_code: '40135',
  });
  expect(getCurrentRoute()?.params).toMatchObject({ screen: 'InformasiBank', typeAccount: 'simple' });
});

test('an address typed by a new client outlasts a late answer', async () => {
  await open('simple_cdd', { address: null });
  type('address', 'Jl. Braga');
  for (const label of ['Ya', 'Tidak']) await answer(label);
  expect(screen.getByDisplayValue('Jl. Braga')).toBeTruthy();
});

test('a new regency empties the levels below, and a village fills the postal code', async () => {
  const bodies = await open('upgrade');
  await choose('kabupaten', 1);
  await press();
  expect(screen.getByText('Kecamatan domisili harus dipilih.')).toBeTruthy();
  expect(screen.queryByDisplayValue('40135')).toBeNull();
  await choose('kecamatan', 1);
  await choose('kelurahan', 2);
  await press();
  expect(bodies('upgrade-cdd-store')).toEqual([
    expect.objectContaining({ propinsi_id: 1, kelurahan_id: 2, zip_code: '10002' }),
  ]);
});

test('abroad, the regions are neither asked for nor sent', async () => {
  const bodies = await open('upgrade');
  await choose('country', 2);
  await press();
  expect(bodies('upgrade-cdd-store')[0]).toMatchObject({ country_id: 2, zip_code: '' });
  expect(bodies('upgrade-cdd-store')[0]).not.toHaveProperty('propinsi_id');
});

test('an upgrade sends no empty answers to what it does not ask', async () => {
  const bodies = await open('upgrade', { full_name: 'Sari' });
  await press();
  expect(bodies('upgrade-cdd-store')[0]).toMatchObject({ full_name: 'Sari', date_of_birth: '1990-01-01' });
  for (const name of ['identity_type_id', 'place_of_birth', 'job_type_id'])
    expect(bodies('upgrade-cdd-store')[0]).not.toHaveProperty(name);
});

const TAKEN: Answer = [400, { errors: { message: { id: 'Sudah terdaftar.' } } }];
test.each<[string, Answer, number]>([
  ['full_cdd_2nd', TAKEN, 0],
  ['full_cdd_2nd', 'unreachable', 0],
  ['full_cdd_2nd', [400, { errors: { is_allowed_register: true } }], 1],
  ['upgrade', TAKEN, 1],
])('%s, with the phone check answering %j', async (mode, check, stores) => {
  const bodies = await open(mode, {}, { 'check-phone-number': check });
  await press();
  expect(bodies('cdd-store')).toHaveLength(stores);
  expect(!!screen.queryByText('Sudah terdaftar.')).toBe(check === TAKEN && stores === 0);
});

test('a stored birth date of "-" counts as missing', async () => {
  await open('full_cdd', { 'date_of_birth*': '-' });
  await press();
  expect(screen.getByText('Tanggal Kelahiran harus diisi.')).toBeTruthy();
});

test("under 21, the parent's photo and the statement come before the next step", async () => {
  await open(
    'full_cdd_2nd',
    { 'date_of_birth*': dayjs().subtract(21, 'year').add(2, 'day').format('YYYY-MM-DD') },
    {
      'standard-cdd-store': done({ detail: { is_age_under_21: true } }),
      'parent-statement-store': done({ content_html: { id: '<p>Setuju</p>' } }),
    },
  );
  expect(screen.getByTestId('btn_submit')).toBeDisabled();
  fireEvent.press(screen.getByText('KTP Wali'));
  const [camera] = jest.mocked(openCameraScreen).mock.calls[0]!;
  act(() => navigate('cameraScreen'));
  await act(async () =>
    camera.callback?.({ uri: 'file:///a.jpg', type: 'image/jpeg', name: 'a.jpg' }, camera.item!),
  );
  await advanceTime(0);
  jest.mocked(loadHtmlRenderer).mockRejectedValueOnce(new Error('offline'));
  await press();
  expect(screen.queryByRole('checkbox')).toBeNull();
  await press();

  const goOn = () => fireEvent.press(screen.getAllByText('Lanjut').at(-1)!);
  goOn();
  expect(screen.getByText('Wajib di pilih')).toBeTruthy();
  fireEvent.press(screen.getByRole('checkbox'));
  goOn();
  expect(getCurrentRoute()?.params).toMatchObject({ screen: 'DataPribadi', under21Check: true });
});

test('under 21, nothing goes on without a statement to agree to', async () => {
  await open(
    'full_cdd_2nd',
    {},
    {
      'standard-cdd-store': done({ detail: { is_age_under_21: true } }),
      'parent-statement-store': done({}),
    },
  );
  await press();
  expect(getCurrentRoute()?.name).toBe('IdentityData');
});

test('the form that is opened while it is still being saved waits for what was sent', async () => {
  let endSave = () => {};
  const sent = await open(
    'simple_cdd',
    {},
    {
      'simple-cdd-store': () =>
        new Promise((answer) => {
          endSave = () => answer(done());
        }),
    },
  );
  await press();
  const before = sent('simple-cdd-attributes').length;
  act(() => push('IdentityData', { liveAccountType: 'simple_cdd' }));
  await advanceTime(0);
  expect(sent('simple-cdd-attributes')).toHaveLength(before);
  endSave();
  await advanceTime(0);
  expect(sent('simple-cdd-attributes')).toHaveLength(before + 1);
});
