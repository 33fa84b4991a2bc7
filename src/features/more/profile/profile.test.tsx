import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ProfileValues } from '@/model/profile';
import { getCurrentRoute, navigate, pop } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  pressButton,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { openChangeEmailPhoneModal, setChangeEmailPhoneModal } from '@/store/overlays';
import { setProfileEdit } from '@/store/profileEdit';
import { setClientDetail } from '@/store/session';
import { listData } from './cards';
import { ChangeEmailPhoneBottomSheet } from './ChangeEmailPhoneBottomSheet';
import EditProfileForm from './EditProfileForm';
import { getInitialEditProfile } from './profileData';
import VerifyChangeEmailSuccess from './VerifyChangeEmailSuccess';

jest.useFakeTimers();

const OK: Answer = [200, { status: 1, data: {} }];
const refusal = (status: number, more = {}): Answer => [
  status,
  { status: 0, errors: { message: { id: 'Ditolak.' }, ...more } },
];

const stateWith = (values: ProfileValues) => ({
  ...store.getState().updateProfileReducer,
  profileAttributes: {
    attributes: Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }])),
  },
  maritalSelects: [{ id: 1, name: 'Menikah' }],
});

/** GET requests get no answer. Returns a function that gives the bodies of the saves so far. */
const start = async (values: ProfileValues, answers: Record<string, Answer> = {}) => {
  resetApp();
  await signedIn();
  store.dispatch(setProfileEdit(stateWith(values)));
  const calls = serve((path, { method }) =>
    method === 'GET' ? 'silent' : (answers[path.split('/').at(-1)!] ?? OK),
  );
  renderRoute('EditProfile', { EditProfileForm, verifyChangeEmailSuccess: VerifyChangeEmailSuccess });
  return () => calls.filter(({ address }) => address.endsWith('/profile-update')).map(({ body }) => body);
};
const openForm = (editType: 'personal' | 'job' | 'emergency') =>
  act(() => navigate('EditProfileForm', { editType }));
const press = (name: string) => pressButton(name, 1100);

test('the overview reads a stored amount by its decimal point, and shows a 0', () => {
  const rows = listData(stateWith({ wealth_njop: '1500000.00', job_exp_prev: 0 }), false).flatMap(
    (card) => card.rows,
  );
  expect(Object.fromEntries(rows)).toMatchObject({
    NJOP: '1.500.000',
    'Total Kekayaan': '0',
    'Lama Pengalaman Kerja Sebelumnya': '0',
  });
});

test('a second save starts from the accepted values, before they are reloaded', async () => {
  const saves = await start({ job_position: 'Staf', job_exp: 0, job_type: 7 });
  openForm('job');
  fireEvent.changeText(screen.getByTestId('inp_job_position'), 'Manajer');
  await press('Simpan');
  openForm('job');
  await press('Simpan');
  const sent = expect.objectContaining({ job_position: 'Manajer', job_exp: 0, job_type: 7, job_fax: '-' });
  expect(saves()).toEqual([sent, sent]);
});

test('answers that nobody touched are saved as they are stored, whatever the lists hold', async () => {
  const stored = {
    personal_gender: 3,
    personal_identity_type: 1,
    personal_home_type: null,
    personal_marital_type: '1',
    personal_relation_name: 'Agus',
  };
  const saves = await start(stored);
  openForm('personal');
  expect(screen.getByText('Menikah')).toBeTruthy();
  await press('Simpan');
  expect(saves()).toEqual([expect.objectContaining(stored)]);
});

test('a profile without one of its lists has not loaded', async () => {
  resetApp();
  await signedIn();
  serve((path, { address }) =>
    path.endsWith('attributes') && address.includes('marital')
      ? [200, { status: 1, data: null }]
      : [200, { status: 1, data: path.includes('profile') ? { attributes: {} } : [] }],
  );
  await expect(getInitialEditProfile()).resolves.toEqual({ status: 0 });
});

test('a save refused under HTTP 200 keeps the form open and the stored values', async () => {
  await start({ job_position: 'Staf' }, { 'profile-update': refusal(200) });
  openForm('job');
  fireEvent.changeText(screen.getByTestId('inp_job_position'), 'Manajer');
  await press('Simpan');
  expect(getCurrentRoute()?.name).toBe('EditProfileForm');
  expect(store.getState().updateProfileReducer.profileAttributes?.attributes.job_position?.value).toBe(
    'Staf',
  );
});

test('a married client has to name the partner', async () => {
  const saves = await start({ personal_marital_type: 1 });
  openForm('personal');
  await press('Simpan');
  expect(screen.getByText('Nama Istri/Suami harus diisi.')).toBeTruthy();
  expect(saves()).toEqual([]);
});

test('a phone number can be typed over only by who is known to be no person', async () => {
  await start({});
  openForm('personal');
  const field = () => screen.getByLabelText('Nomor Handphone');
  expect(field()).toBeDisabled();
  act(() => void store.dispatch(setClientDetail({ is_person: true })));
  expect(field()).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Ubah Nomor Handphone' })).toBeOnTheScreen();
  act(() => void store.dispatch(setClientDetail({ is_person: false })));
  expect(field()).toBeEnabled();
});

test.each([
  ['stops the save', {}, 0],
  ['is saved when the server allows it all the same', { is_allowed_register: true }, 1],
])('a refused emergency number %s', async (_case, more, count) => {
  const saves = await start(
    { emergency_phone: '0812' },
    { 'validate-emergency-phone-number': refusal(400, more) },
  );
  openForm('emergency');
  await press('Simpan');
  expect(saves()).toHaveLength(count);
  expect(screen.queryAllByText('Ditolak.')).toHaveLength(1 - count);
});

test('an emergency contact is saved although its page is left while the number is checked', async () => {
  const saves = await start({ emergency_name: 'Agus' });
  openForm('emergency');
  fireEvent.changeText(screen.getByTestId('inp_emergency_name'), 'Budi');
  fireEvent.changeText(screen.getByTestId('inp_emergency_phone'), '+65 8123-4567');
  fireEvent.press(screen.getByRole('button', { name: 'Simpan' }));
  act(() => pop());
  await advanceTime(1100);
  const contact = { emergency_name: 'Budi', emergency_phone: '+6581234567' };
  expect(saves()).toEqual([expect.objectContaining(contact)]);
});

const WITHOUT_STATUS: Answer = [200, { errors: { message: { id: 'Ditolak.' } } }];

test.each([[refusal(200)], [WITHOUT_STATUS]])(
  'a new phone number does not count after %j',
  async (answer) => {
    await start({}, { 'submit-last-step': answer });
    act(() => navigate('verifyChangeEmailSuccess', { otpMode: 'phone', step: 'lastStep', request_id: 1 }));
    await advanceTime(1100);
    expect(screen.getByText(/Belum Diubah/)).toBeTruthy();
    expect(store.getState().generalReducer.alertBottomSheet).toMatchObject({ description: 'Ditolak.' });
  },
);

test('a new address counts once the server has taken it, and the login page offers it', async () => {
  await start({});
  act(() => setChangeEmailPhoneModal({ step: 'otpVerification', newData: 'baru@qiva.test' }));
  act(() => navigate('verifyChangeEmailSuccess', { otpMode: 'email', step: 'lastStep', request_id: 1 }));
  expect(screen.queryByText(/Diubah/)).toBeNull();
  await advanceTime(0);
  expect(screen.getByText(/Berhasil Diubah/)).toBeTruthy();
  expect(store.getState().authorizationReducer.userLoginData.rememberEmailUser).toBe('baru@qiva.test');
  await press('Selesai');
  expect(getCurrentRoute()?.name).toBe('Login');
});

test.each([[refusal(400)], [refusal(200)], [WITHOUT_STATUS]])(
  'the second password does not pass after %j',
  async (answer) => {
    await start({}, { 'check-password': answer });
    renderRoute('EditProfile', { EditProfile: ChangeEmailPhoneBottomSheet });
    act(() => openChangeEmailPhoneModal({ flow: 'phone', step: 'lastInputPassword' }));
    await press('Lanjut');
    expect(screen.getByText('Ditolak.')).toBeTruthy();
    expect(store.getState().generalReducer.changeEmailPhoneBottomSheet.step).toBe('lastInputPassword');
  },
);

test('a form that opens while it is still being saved starts from what was sent', async () => {
  const saves = await start({ job_position: 'Staf' }, { 'profile-update': 'silent' });
  openForm('job');
  fireEvent.changeText(screen.getByTestId('inp_job_position'), 'Manajer');
  await press('Simpan');
  act(() => pop());
  openForm('job');
  await press('Simpan');
  expect(saves()).toMatchObject([{ job_position: 'Manajer' }, { job_position: 'Manajer' }]);
});
