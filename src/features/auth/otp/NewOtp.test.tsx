import { act, fireEvent, screen } from '@testing-library/react-native';
import * as network from '@/platform/network';
import { seal } from '@/pure/sealed';
import { getCurrentRoute, navigate, push } from '@/services/navigation';
import type { CodeRequest } from '@/services/navigation/params';
import {
  advanceTime,
  type Answer,
  pressButton,
  type Received,
  renderRoute,
  resetApp,
  serve,
  signedIn,
  stack,
} from '@/services/testing';
import { store } from '@/store';
import { closeChangeEmailPhoneModal, setChangeEmailPhoneModal } from '@/store/overlays';
import { setTemporaryUser } from '@/store/session';
import NewOtp from './NewOtp';

jest.useFakeTimers();

const NEW_PASSWORD = { key_code: '77', new_password: 'b', new_password_confirm: 'b' };
const APPLICANT = { name: 'Ayu', email: 'ayu@qiva.test', token: 't' };
const PHONE = '62811****22';
const change = { request_id: 5 };

const calls: Received[] = [];
const sentTo = (path: string) =>
  calls.filter(({ address }) => address.endsWith(path)).map(({ body }) => body);
const open = (request: Partial<CodeRequest>, answer: (path: string) => Answer) => {
  calls.length = 0;
  serve((path, call) => {
    calls.push(call);
    return answer(path);
  });
  renderRoute('NewOtp', { NewOtp }, request);
};
const press = (name: string) => pressButton(name, 1100);
const type = (code: string) => fireEvent.changeText(screen.getByTestId('digit_0'), code);
const digits = () => [0, 1, 2, 3, 4, 5].map((box) => screen.getByTestId(`digit_${box}`).props.value).join('');

beforeEach(async () => {
  resetApp();
  await signedIn({ personal_info: { user_id: 1, email: 'ayu@qiva.test', mobile_phone: '628111111122' } });
  store.dispatch(setTemporaryUser({ ...APPLICANT, phone: '', access_token: 't' }));
  closeChangeEmailPhoneModal({ id: 5 });
  setChangeEmailPhoneModal({ step: 'otpVerification', newData: 'siti@qiva.test' });
});

interface Case {
  request: Partial<CodeRequest>;
  send: [path: string, body: object, data: object];
  shown: string;
  wait: string;
  check: [path: string, body: object];
  leadsTo: [page: string, params?: object];
}

const cases: Case[] = [
  {
    request: {},
    send: [
      'generate-new-otp-key',
      { ...APPLICANT, verify_type: 'sms' },
      { data: { mobile_phone_masking: PHONE, resend_waiting_time: 30 } },
    ],
    shown: `+${PHONE}`,
    wait: '00:30',
    check: ['registration/verify-otp', { ...APPLICANT, otp_key: '123456', verify_type: 'sms' }],
    leadsTo: ['verifySuccess', { otpMode: 'registration' }],
  },
  {
    request: { otpMode: 'addBank', addBankData: { detail: { id: 9 } } },
    send: [
      'bank-account-request-resend-otp',
      { request_id: 9, verify_type: 'sms' },
      { phone_number_data: [{ phone_number_masking: PHONE }], resend_waiting_time: 30 },
    ],
    shown: `+${PHONE}`,
    wait: '00:30',
    check: ['bank-account-request-otp-verification', { request_id: 9, otp_code: '123456' }],
    leadsTo: ['verifySuccess', { otpMode: 'addBank' }],
  },
  {
    request: { otpMode: 'resetPassword', phone_number: PHONE, secrets: seal(NEW_PASSWORD) },
    send: ['forget-password-resend-otp', { key_code: '77', verify_type: 'sms' }, { resend_waiting_time: 30 }],
    shown: `+${PHONE}`,
    wait: '00:30',
    check: ['save-password-store', { ...NEW_PASSWORD, otp_code: '123456' }],
    leadsTo: ['Login'],
  },
  {
    request: {
      otpMode: 'forgot_pin',
      secrets: seal({ password: 'a', previousPin: '112233' }),
      origin: 'Withdrawal',
    },
    send: [
      'forgot-pin',
      { password: 'a', send_otp_via: 'sms' },
      { message: { id: `Kode telah dikirim ke nomor +${PHONE}.` } },
    ],
    shown: `+${PHONE}`,
    wait: '01:30',
    check: ['client-pin/verify-otp', { pin_new: '112233', pin_confirmation: '112233', otp_code: '123456' }],
    leadsTo: ['pinVerifySuccess', { mode: 'FORGOT_PIN_REQUEST', sendMode: 'sms', origin: 'Withdrawal' }],
  },
  {
    request: { otpMode: 'firstOtpChangePhone' },
    send: ['first-otp', { ...change, verify_type: 'sms' }, {}],
    shown: '+62xxxxxx1122',
    wait: '01:30',
    check: ['submit-first-otp', { ...change, otp_key: '123456' }],
    leadsTo: ['verifyChangeEmailSuccess', { otpMode: 'phone', step: 'firstStep', request_id: 5 }],
  },
];

test.each(cases)('$check.0 takes the code', async ({ request, send, shown, wait, check, leadsTo }) => {
  open(request, (path) => [200, { status: 1, data: path.endsWith(send[0]) ? send[2] : {} }]);
  await press('Verifikasi via SMS');
  expect(sentTo(send[0])).toEqual([send[1]]);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: `Kirim Ulang ${wait}` })).toBeDisabled();

  type('123456');
  await press('Verifikasi');
  expect(sentTo(check[0])).toEqual([check[1]]);
  const [name, params] = leadsTo;
  expect(getCurrentRoute()).toMatchObject(params ? { name, params } : { name });
});

test('a bank account that has been added leaves no form behind that could send it again', async () => {
  serve(() => [200, { status: 1, data: {} }]);
  renderRoute('RiwayatBank', { NewOtp });
  act(() => navigate('addBankAccount'));
  act(() => navigate('NewOtp', { otpMode: 'addBank', addBankData: { detail: { id: 9 } } }));
  await press('Verifikasi via SMS');
  type('123456');
  await press('Verifikasi');
  expect(stack()).toEqual(['RiwayatBank', 'verifySuccess']);
});

test('a new address gets its code at once, and another one whenever it is asked for', async () => {
  open({ otpMode: 'lastOtpChangeEmail' }, () => [200]);
  await advanceTime(1100);
  await press('Kirim Ulang');
  const body = { ...change, verify_type: 'email', new_value: 'siti@qiva.test' };
  expect(sentTo('second-otp')).toEqual([body, body]);
  expect(screen.getByText('sxxx@qiva.test')).toBeOnTheScreen();
  expect(screen.queryByText(/Pilih Verifikasi/)).toBeNull();
});

test('a new address is proven by a code to it alone, also when that doesn’t go out at first', async () => {
  let answer: Answer = [400, { errors: { message: { id: 'Terlalu sering.' } } }];
  open({ otpMode: 'lastOtpChangeEmail' }, () => answer);
  await advanceTime(1100);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  answer = [200];
  await press('Verifikasi via Email');
  expect(sentTo('second-otp')).toMatchObject([{ verify_type: 'email' }, { verify_type: 'email' }]);
  expect(screen.getByTestId('digit_0')).toBeOnTheScreen();
});

test.each<[Answer, string]>([
  [[400, { errors: { message: { id: 'Terlalu sering.' } } }], 'Terlalu sering.'],
  ['unreachable', 'Mohon check koneksi anda'],
])('a code for a new PIN that doesn’t go out (%j) can be asked for again', async (answer, says) => {
  open({ otpMode: 'forgot_pin' }, () => answer);
  await press('Verifikasi via SMS');
  expect(store.getState().generalReducer.toastController.message).toBe(says);
  await press('Verifikasi via WhatsApp');
  expect(sentTo('forgot-pin')).toHaveLength(2);
});

test.each([
  ['PIN terlalu mudah.', undefined, ['pinRegistration']],
  ['PIN terlalu mudah.', 'pin_new', ['pinRegistration']],
  ['Kode OTP salah.', undefined, ['pinRegistration', 'pinRegistration', 'NewOtp']],
  ['Kode salah untuk PIN ini.', 'otp_code', ['pinRegistration', 'pinRegistration', 'NewOtp']],
])('a new PIN is chosen again when "%s" (%s) is what the server refuses', async (id, attribute, left) => {
  serve((path) => (path.endsWith('verify-otp') ? [400, { errors: { message: { id }, attribute } }] : [200]));
  renderRoute('pinRegistration', { NewOtp });
  act(() => push('pinRegistration'));
  act(() => navigate('NewOtp', { otpMode: 'forgot_pin', secrets: seal({ previousPin: '111111' }) }));
  await press('Verifikasi via SMS');
  type('123456');
  await press('Verifikasi');
  expect([stack(), store.getState().generalReducer.toastController.message]).toEqual([left, id]);
});

test.each<[Partial<CodeRequest>, string]>([
  [{}, 'Login'],
  [{ otpMode: 'addBank', addBankData: { detail: { id: 9 } } }, 'RiwayatBank'],
])(
  'a code that was taken, but whose reply was lost, leads on at the next attempt: %j',
  async (request, next) => {
    const answers: Answer[] = ['unreachable', [400, { errors: { message: { id: 'Kedaluwarsa.' } } }]];
    open(request, (path) => (path.includes('verif') ? answers.shift()! : [200, { status: 1, data: {} }]));
    await press('Verifikasi via SMS');
    type('123456');
    await press('Verifikasi');
    expect(getCurrentRoute()?.name).toBe('NewOtp');
    await press('Verifikasi');
    expect(stack()).toEqual([next]);
  },
);

test('after a lost reply and a new code, also from the offline notice, a mistyped one is refused as such', async () => {
  const answers: Answer[] = ['unreachable', [400, { errors: { message: { id: 'Kode salah.' } } }]];
  open({}, (path) => (path.endsWith('verify-otp') ? answers.shift()! : [200, { status: 1 }]));
  await press('Verifikasi via SMS');
  type('123456');
  await press('Verifikasi');
  jest.spyOn(network, 'isOnline').mockResolvedValueOnce(false);
  await press('Kirim Ulang');
  act(() => store.getState().generalReducer.networkBottomSheet.retryCallback?.());
  await advanceTime(1100);
  type('123465');
  await press('Verifikasi');
  expect([stack(), store.getState().generalReducer.toastController.message]).toEqual([
    ['NewOtp'],
    'Kode salah.',
  ]);
});

test('a refused code is taken away after a while, but not what is typed since', async () => {
  const refusal = { errors: { message: { id: 'Kode salah.' }, attribute: 'otp_key' } };
  open({}, (path) => (path.endsWith('verify-otp') ? [400, refusal] : [200, { status: 1 }]));
  await press('Verifikasi via WhatsApp');
  type('000000');
  await press('Verifikasi');
  expect(store.getState().generalReducer.toastController.message).toBe('Kode salah.');
  type('123456');
  await advanceTime(3500);
  expect(digits()).toBe('123456');

  await press('Verifikasi');
  expect(digits()).toBe('123456');
  await advanceTime(3500);
  expect(digits()).toBe('');
});

test('the page can’t be left while a code is checked, which is sent once', async () => {
  open({ otpMode: 'lastOtpChangePhone' }, (path) =>
    path.endsWith('submit-second-otp') ? 'silent' : [200, { status: 1 }],
  );
  await press('Verifikasi via SMS');
  type('123456');
  await press('Verifikasi');
  fireEvent(screen.getByTestId('digit_5'), 'submitEditing');
  await advanceTime(100);
  expect(store.getState().generalReducer.screenLoader.visible).toBe(true);
  expect(sentTo('submit-second-otp')).toHaveLength(1);
});
