import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute } from '@/services/navigation';
import { advanceTime, type Answer, done, renderRoute } from '@/services/testing';
import RegisterDemo from '../older/RegisterDemo';
import { attributes, press, startWith, type } from '../testing';
import { findCardData } from './cardData';
import CreateLiveAccountRevamp from './CreateLiveAccountRevamp';

jest.useFakeTimers();

test.each([
  ['Spread mulai dari 0.8 pips', { spread: 'Mulai 0.8' }],
  ['Spread tetap 2.0 pips', { spread: 'Spread tetap 2.0 pips' }],
  ['Spread mengambang', { spread: 'Spread mengambang' }],
  ['Ukuran transaksi mulai dari 0.01 lot', { size: 'Mulai 0.01 Lot' }],
  ['Komisi $7 per lot', { commission: '$7 per lot' }],
  ['Tanpa Komisi', { commission: 'Tanpa Komisi' }],
  ['Leverage hingga 1:100', { leverage: '' }],
  ['Poin Rewards', { hasRewards: false }],
  ['Rebate', { rebate: false }],
])('a card reads "%s"', (description, rows) => {
  const card = { account_type: 'Pro', cdd_type: '', benefit: { 3: { description, benefit_type: 'pros' } } };
  expect(findCardData(card)).toMatchObject(rows);
});

/** Opens the password step. Passwords with "weak" in them fail the check, and "lost" gets no reply. */
const toPassword = async (stored: Answer = done({ detail: { info_type_account: 'full_cdd' } })) => {
  const bodies = await startWith({
    'account-attributes': attributes({}),
    'live-transaction-type-attributes': done([
      { account_type: 'Pilihan 1' },
      { account_type: 'Pilihan 4', default: true },
    ]),
    'validate-password-rule': async ({ body }) => {
      const { password } = body as { password: string };
      if (password === 'lost') return 'unreachable';
      if (password) await new Promise((resolve) => setTimeout(resolve, 1000));
      return done({ is_error: /weak|^$/.test(password), errors: ['Minimal 8 karakter'] });
    },
    'account-store': stored,
  });
  renderRoute('CreateLiveAccountRevamp', { CreateLiveAccountRevamp });
  await advanceTime(0);
  fireEvent.press(screen.getByRole('button', { name: 'Pilih Akun' }));
  return bodies;
};
const typeBoth = (password: string, confirmation = password) => {
  type('password', password);
  type('confirm_password', confirmation);
};
const next = () => fireEvent.press(screen.getByTestId('btn_next'));

test('"Lanjut" compares both passwords as they stand', async () => {
  await toPassword();
  next();
  expect(screen.getByText('Konfirmasi Password harus diisi.')).toBeTruthy();
  expect(screen.getByText(/Minimal 8 karakter/)).toBeTruthy();
  typeBoth('Strong#1');
  await advanceTime(500);
  await advanceTime(1000);
  type('password', 'Strong#2');
  next();
  expect(screen.getByText('Password yang Anda masukkan tidak sama.')).toBeTruthy();
});

test('the verdict on an older text is dropped, and a late refusal leads back to the password', async () => {
  const bodies = await toPassword();
  typeBoth('weak');
  await advanceTime(500);
  await advanceTime(800);
  typeBoth('weak too');
  await advanceTime(300);
  next();
  expect(screen.getByText('Pilih Kewarganegaraan')).toBeTruthy();
  await advanceTime(200);
  await advanceTime(1000);
  await press('btn_next');
  expect(screen.getByText(/Minimal 8 karakter/)).toBeTruthy();
  expect(bodies('account-store')).toEqual([]);
});

test('a check that got no reply keeps nobody from going on', async () => {
  await toPassword();
  typeBoth('weak');
  await advanceTime(500);
  await advanceTime(1000);
  typeBoth('lost');
  await advanceTime(500);
  next();
  await advanceTime(0);
  expect(screen.getByText('Pilih Kewarganegaraan')).toBeTruthy();
});

test.each([
  [{ info_type_account: 'simple_cdd' }, { liveAccountType: 'simple_cdd' }],
  [
    { is_second_account: true, prev_type_account: 'simple_cdd' },
    { screen: 'TinjauanSecond', typeAccount: 'simple' },
  ],
  [{ is_second_account: true }, { screen: 'TinjauanSecond', typeAccount: 'full_second_account' }],
])('the application starts once, and %j decides the way', async (detail, params) => {
  const bodies = await toPassword(done({ detail }));
  typeBoth('Strong#1');
  await advanceTime(500);
  next();
  next();
  await advanceTime(500);
  fireEvent.press(screen.getByText('WNA'));
  next();
  await press('btn_next');
  expect(bodies('account-store')).toEqual([
    { transaction_type_id: 4, nationality_type_id: 2, password: 'Strong#1' },
  ]);
  expect(getCurrentRoute()?.params).toMatchObject({ ...params, nationality_type_id: 2 });
});

test('the older contact form leads to the purpose of the account', async () => {
  await startWith({});
  renderRoute('RegisterDemo', { RegisterDemo, CreateLiveAccountFullCdd: () => null });
  await advanceTime(0);
  type('nama_lengkap', 'Dewi Larasati');
  fireEvent.press(screen.getByText('Buka Akun QIVA'));
  expect(getCurrentRoute()).toMatchObject({ params: { screen: 'Tujuan', typeAccount: 'full' } });
});
