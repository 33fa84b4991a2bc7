import { act, fireEvent, screen } from '@testing-library/react-native';
import type { StepName } from '@/model/registration';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getCurrentRoute, pop, push, reset } from '@/services/navigation';
import { advanceTime, type Answer, done, renderRoute } from '@/services/testing';
import { store } from '@/store';
import { setUser } from '@/store/session';
import CreateLiveAccount from '../CreateLiveAccount';
import SuccessPage from '../agreements/SuccessPage';
import { checkAttributes } from '../form/schema';
import { reportStep } from '../screenViews';
import { stepFlags } from '../stepRoute';
import { attributes, choose, press, startWith, type } from '../testing';

jest.mock('@/platform/views/Video', () => ({ Video: () => null }));
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const open = async (step: StepName, answers: Parameters<typeof startWith>[0], typeAccount = 'full') => {
  const bodies = await startWith(answers);
  renderRoute('Dashboard', { CreateLiveAccountFullCdd: CreateLiveAccount });
  act(() => push('CreateLiveAccountFullCdd', { screen: step, typeAccount }));
  await advanceTime(0);
  return bodies;
};
const currentStep = () => (getCurrentRoute()?.params as { screen?: StepName } | undefined)?.screen;

test.each([
  ['full', 'DataPribadi', undefined, ['Full CDD - 1.1 Data Pribadi']],
  ['full', 'Tujuan', undefined, ['Full CDD - 1.3 Tujuan', 'Full CDD - 1.2 Data Domisili']],
  ['full', 'Perjanjian', 'Perjanjian', ['Full CDD - 7. Perjanjian', 'Full CDD - 7. Perjanjian']],
  [
    'simple',
    'InformasiBank',
    undefined,
    ['Simple CDD - 3. Informasi Bank', 'Simple CDD - 2. Data Pekerjaan'],
  ],
  ['upgrade', 'Tujuan', undefined, []],
  ['upgrade2Account', 'DataPribadi', undefined, []],
] as const)(
  'the screen views of entering and leaving: %s, %s',
  (typeAccount, step, previousScreenName, views) => {
    reportStep({ screen: step, typeAccount, previousScreenName })();
    expect(jest.mocked(trackScreenView).mock.calls.flat()).toEqual(views);
  },
);

test('steps send no screen views on the way to the result', () => {
  stepFlags.qivaEnterSuccessPage = true;
  reportStep({ screen: 'Tujuan', typeAccount: 'full' })();
  stepFlags.qivaEnterSuccessPage = false;
  expect(trackScreenView).not.toHaveBeenCalled();
});

test.each([
  ['job_address', 'abc', false, 'address_length'],
  ['job_address', '', false, false],
  ['job_address', null, true, 'job_address_required'],
  ['bank_id', 0, true, false],
])('the rule of %s for %p', (attribute, value, is_required, error) => {
  expect(checkAttributes([{ attribute, is_required }], { [attribute]: value }, () => true)).toEqual({
    [attribute]: error,
  });
});

test('a form whose attributes were lost offers a retry, and nothing to submit', async () => {
  let answer: Answer = 'unreachable';
  await open('KontakDarurat', { 'profile-emergency-attributes': () => answer });
  expect(screen.queryByTestId('btn_submit')).toBeNull();
  answer = attributes({ emergency_name: 'Agus' });
  fireEvent.press(screen.getByText('Coba Lagi'));
  await advanceTime(0);
  expect(screen.getByDisplayValue('Agus')).toBeTruthy();
});

test("the partner's name is asked for only while married, and is dropped otherwise", async () => {
  const bodies = await open('DataPribadi', {
    'data-pribadi-attributes': attributes({ 'marital_type_id*': null, unseen: 'x' }),
  });
  await choose('marital_type', 1);
  await press();
  expect(screen.getByText('Nama Istri/Suami harus diisi.')).toBeTruthy();
  type('relation_name', 'Hendra');
  await choose('marital_type', 2);
  await press();
  expect(bodies('data-pribadi-store')).toEqual([
    expect.objectContaining({
      marital_type_id: 2,
      relation_name: null,
      home_owner_status_description: '-',
      unseen: 'x',
    }),
  ]);
  expect(currentStep()).toBe('Tujuan');
});

test('a purpose that is not in the list is described', async () => {
  const bodies = await open('Tujuan', { 'tujuan-attributes': attributes({}) });
  await choose('purpose', 4);
  type('purpose_account_type_description', 'Lindung nilai');
  await press();
  expect(bodies('tujuan-store')).toMatchObject([{ purpose_account_type_description: 'Lindung nilai' }]);
});

test.each(['Data Pribadi', 'Kontak Darurat'])(
  'an edit of "%s" is left while the server refuses it',
  async (title) => {
    const isContact = title === 'Kontak Darurat';
    const path = isContact ? 'profile-emergency' : 'data-pribadi';
    const errors = [{ attribute: 'emergency_phone', message: { id: 'Nomor tidak aktif' } }];
    const step = isContact ? 'KontakDarurat' : 'DataPribadi';
    await open(
      step,
      { [`${path}-attributes`]: attributes({}), [`${path}-store`]: [400, { status: 0, errors }] },
      `edit ${title}`,
    );
    fireEvent.press(screen.getByTestId('btn_submit'));
    act(() => pop());
    await advanceTime(100);
    expect(store.getState().generalReducer.alertBottomSheet.description).toBe('Nomor tidak aktif');
  },
);

test('an edit stores once for two taps, sends open questions as 0, and returns', async () => {
  const stored = {
    has_been_declared_bankrupt: true,
    has_family_work_in_bappebti: '0',
    'has_investment_experience_description*': 'Saham',
  };
  const bodies = await open('Tujuan', { 'tujuan-attributes': attributes(stored) }, 'edit Tujuan');
  expect(screen.queryByText('Kembali')).toBeNull();
  fireEvent.press(screen.getByTestId('btn_submit'));
  await press();
  expect(bodies('tujuan-store')).toEqual([
    expect.objectContaining({
      has_been_declared_bankrupt: 1,
      has_family_work_in_bappebti: 0,
      has_investment_experience: 0,
      has_investment_experience_description: null,
    }),
  ]);
  expect(getCurrentRoute()?.name).toBe('Dashboard');
  expect(jest.mocked(trackMixpanelPage).mock.calls[0]![0]).toBe('Create Live Purpose Data Edit');
});

test('amounts are grouped, sent as numbers when typed, and as stored when not', async () => {
  const stored = {
    wealth_house_njop: '2500000.00',
    wealth_bank_deposit: 5,
    wealth_total: null,
    wealth_other: 9,
  };
  const bodies = await open('InformasiHarta', { 'profile-income-attributes': attributes(stored) });
  type('wealth_bank_deposit', '');
  type('wealth_total', '150.0000');
  for (const text of ['2.500.000', '0', '1.500.000']) expect(screen.getByDisplayValue(text)).toBeTruthy();
  await press();
  expect(bodies('profile-income-store')[0]).toEqual({
    wealth_house_njop: '2500000.00',
    wealth_bank_deposit: '',
    wealth_total: 1_500_000,
    wealth_other: 0,
  });
});

test('a refused emergency number shows under its field until it is changed; other refusals in the alert', async () => {
  let attribute = 'emergency_phone';
  await open('KontakDarurat', {
    'profile-emergency-attributes': attributes({ emergency_phone: '08' }),
    'profile-emergency-store': () => [400, { errors: [{ attribute, message: { id: 'Ditolak.' } }] }],
  });
  // The refusal arrives within a second of the last keystroke, and must stay.
  type('emergency_phone', '0812');
  await press();
  expect(screen.getByText('Ditolak.')).toBeTruthy();
  expect(JSON.stringify(store.getState().generalReducer)).not.toContain('Ditolak.');
  type('emergency_phone', '0813');
  await advanceTime(1000);
  expect(screen.queryByText('Ditolak.')).toBeNull();
  attribute = 'emergency_name';
  await press();
  expect(JSON.stringify(store.getState().generalReducer)).toContain('Ditolak.');
  expect(currentStep()).toBe('KontakDarurat');
});

test.each([
  ['upgrade', 'PerjanjianVideo'],
  ['upgrade2Account', 'InformasiBank'],
])('in mode %s the emergency contact leads to %s', async (mode, next) => {
  await open('KontakDarurat', { 'profile-emergency-attributes': attributes({}) }, mode);
  await press();
  expect(currentStep()).toBe(next);
});

test("another holder's name needs the statement, which isn't sent and is asked for again on return", async () => {
  const bodies = await open('InformasiBank', {
    'profile-bank-attributes': attributes({ bank_account_name: 'DEWI LESTARI' }),
  });
  expect(screen.queryByRole('checkbox')).toBeNull();
  type('nama_pemilik_rekening', 'Dewi L.');
  await press();
  expect(screen.getByText('Wajib Dipilih')).toBeTruthy();
  fireEvent.press(screen.getByRole('checkbox'));
  await press();
  expect(bodies('profile-bank-store')).toEqual([{ bank_account_name: 'Dewi L' }]);
  act(() => pop());
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(screen.queryByText('Wajib Dipilih')).toBeNull();
  expect(screen.getByDisplayValue('Dewi L')).toBeTruthy();
});

test.each([
  ["Nur'aini M. Putri", 'Nuraini M Putri', 0],
  ['Dewi  Lestari ', 'DEWI LESTARI', 0],
  ['Dewi Lestari', 'Dewi Lestiani', 1],
])('the account of %s in the name "%s"', async (name, holder, statements) => {
  await open('InformasiBank', { 'profile-bank-attributes': attributes({ bank_account_name: holder }) });
  act(() => void store.dispatch(setUser({ personal_info: { name } })));
  expect(screen.queryAllByRole('checkbox')).toHaveLength(statements);
});

test('a double tap on "Kembali" leaves one step', async () => {
  await open('Tujuan', { 'tujuan-attributes': attributes({}), 'profile-job-attributes': attributes({}) });
  act(() => push('CreateLiveAccountFullCdd', { screen: 'DataPekerjaan', typeAccount: 'full' }));
  await advanceTime(0);
  const back = () => fireEvent.press(screen.getByTestId('btn_cancel'));
  back();
  back();
  expect(currentStep()).toBe('Tujuan');
  await advanceTime(500);
  back();
  expect(getCurrentRoute()?.name).toBe('Dashboard');
});

test('the steps of an upgrade that began on the result page close with it unreported', async () => {
  await startWith({ 'tujuan-attributes': attributes({}) });
  renderRoute('successPage', { successPage: SuccessPage, CreateLiveAccountFullCdd: CreateLiveAccount });
  act(() => push('CreateLiveAccountFullCdd', { screen: 'DataPekerjaan', typeAccount: 'upgrade' }));
  await advanceTime(0);
  stepFlags.qivaEnterSuccessPage = true;
  jest.mocked(trackScreenView).mockClear();
  act(() => reset('Dashboard'));
  await advanceTime(0);
  expect(trackScreenView).not.toHaveBeenCalled();
  expect(stepFlags.qivaEnterSuccessPage).toBe(false);
});

test.each([
  ['a step', 'InformasiBank', 'profile-bank-attributes'],
  ['the review', 'Tinjauan', 'account-review'],
] as const)(
  '%s that is opened while a step is still being saved waits for what was sent',
  async (_, screen, reads) => {
    let endSave = () => {};
    const sent = await open('InformasiBank', {
      'profile-bank-attributes': attributes({ bank_branch: 'Tebet' }),
      'profile-bank-store': () =>
        new Promise((answer) => {
          endSave = () => answer(done());
        }),
    });
    type('nama_cabang', 'Dago');
    await press();
    act(() => pop());
    const before = sent(reads).length;
    act(() => push('CreateLiveAccountFullCdd', { screen, typeAccount: 'full' }));
    await advanceTime(0);
    expect(sent(reads)).toHaveLength(before);
    endSave();
    await advanceTime(0);
    expect(sent(reads)).toHaveLength(before + 1);
  },
);
