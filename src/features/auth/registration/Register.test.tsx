import { fireEvent, screen } from '@testing-library/react-native';
import { unseal } from '@/pure/sealed';
import { getCurrentRoute } from '@/services/navigation';
import { advanceTime, type Answer, renderRoute, resetApp, serve } from '@/services/testing';
import { store } from '@/store';
import { setActiveSalesCode } from '@/store/session';
import Register from './Register';

jest.useFakeTimers();

const RULES = ['Minimal 8 karakter', 'Mengandung angka'];
const PERSON = {
  name: 'Ayu',
  email: 'Ayu@QIVA.test ',
  password: 'Rahasia#99',
  confirm_password: 'Rahasia#99',
  phone: '0812',
};

/** A server that takes every registration, unless told otherwise. */
const open = async (register: Answer = [200, { status: 1 }]) => {
  const calls = serve((path, { body }) => {
    if (path.endsWith('password-rule')) {
      const errors = RULES.filter(() => !/\d/.test((body as typeof PERSON).password));
      return [200, { data: { is_error: errors.length > 0, errors } }];
    }
    if (path.endsWith('generate-api-token')) return [200, { data: { data: 'token' } }];
    return register;
  });
  renderRoute('Register', { Register });
  await advanceTime(100);
  return () => calls.find(({ address }) => address.endsWith('/register'))?.body;
};
const fill = async (fields: Partial<typeof PERSON>) => {
  for (const [name, text] of Object.entries(fields))
    fireEvent.changeText(screen.getByTestId(`inp_${name}`), text);
  await advanceTime(600);
};
const send = async () => {
  fireEvent.press(screen.getByTestId('btn_register'));
  await advanceTime(1100);
};
const alert = () => store.getState().generalReducer.alertBottomSheet;

beforeEach(resetApp);

test('a registration tells where the user comes from, and hands the password on unseen', async () => {
  const link_params = { utm_source: 'mail', gclid: 'g', sales_code: 'x' };
  store.dispatch(setActiveSalesCode({ alias: 'SITI', code_type: null, campaign_id: '7', link_params }));
  const registration = await open();
  await fill({ ...PERSON, phone: ' +62 812-3456 789' });
  // Without the consent nothing is sent, so the button can be pressed again at once.
  fireEvent.press(screen.getByTestId('btn_register'));
  expect(alert()).toMatchObject({ visible: true, description: expect.stringContaining('menyetujui') });
  expect(registration()).toBeUndefined();

  fireEvent.press(screen.getByTestId('check_agreement'));
  await send();
  expect(registration()).toEqual({
    ...PERSON,
    email: 'ayu@qiva.test',
    phone: '+628123456789',
    platform: 'API-QIVA-MOBILE',
    token: 'token',
    alias: 'SITI',
    alias_type: null,
    campaign_id: '7',
    download_source_app: '',
    utm_source: 'mail',
    gclid: 'g',
  });
  const { name, params } = getCurrentRoute() as { name: string; params: { secrets: object } };
  expect(name).toBe('NewOtp');
  expect(unseal(params.secrets)).toEqual({ password: PERSON.password });
  expect(JSON.stringify(params)).not.toContain(PERSON.password);
});

test('a password that breaks a rule lists them all and is not sent', async () => {
  const registration = await open();
  await fill({ ...PERSON, password: 'rahasia', confirm_password: 'rahasia' });
  fireEvent.press(screen.getByTestId('check_agreement'));
  await send();
  expect(registration()).toBeUndefined();
  for (const rule of RULES) expect(screen.getByText(new RegExp(rule))).toBeOnTheScreen();
});

test.each<Answer>(['unreachable', 'silent'])('a password whose check is %s can be sent', async (verdict) => {
  const registration = await open();
  await fill({ ...PERSON, password: 'rahasia', confirm_password: 'rahasia' });
  expect(screen.getByText(new RegExp(RULES[0]!))).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('check_agreement'));

  const answer = globalThis.fetch;
  serve(() => verdict);
  await fill(PERSON);
  await advanceTime(3000);
  expect(screen.queryByText(new RegExp(RULES[0]!))).toBeNull();
  globalThis.fetch = answer;
  await send();
  expect(registration()).toMatchObject({ password: PERSON.password });
});

test.each([
  ['Invalid Referral code', {}, { description: expect.stringContaining('tetap dapat melanjutkan') }],
  ['Link mati.', { is_referral: true }, { type: 'REGISTER_DEMO_REFERRAL', isScreen: true }],
  ['', {}, { type: 'ERROR_ALERT', description: '' }],
  ['Email sudah terdaftar.', {}, { type: 'ERROR_ALERT', description: 'Email sudah terdaftar.' }],
])('"%s" is told as what it is', async (id, details, told) => {
  await open([400, { errors: { message: { id }, ...details } }]);
  await fill(PERSON);
  fireEvent.press(screen.getByTestId('check_agreement'));
  await send();
  expect(alert()).toMatchObject(told);
  expect(getCurrentRoute()?.name).toBe('Register');
});
