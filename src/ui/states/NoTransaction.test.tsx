import { fireEvent, render, screen } from '@testing-library/react-native';
import type { User } from '@/model/account';
import { checkEmailVerification } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { setAvailableProducts, setCheckMetaTokenResult, setTradeableSymbol, setUser } from '@/store/session';
import { NoTransaction } from './NoTransaction';

jest.mock('@/services/guards', () => ({
  ...jest.requireActual('@/services/guards'),
  checkEmailVerification: jest.fn(),
}));
jest.mock('@/services/navigation');

const personal_info = { email: 'a@qiva.test' };
const product = { product: 'XAU', product_symbol: 'GOLD', product_name: 'Emas', type: 'COMMODITY' } as const;

const pressTrade = (type: string, user: User, symbols: string[]) => {
  resetApp();
  store.dispatch(setUser({ personal_info, ...user }));
  store.dispatch(setCheckMetaTokenResult(true));
  store.dispatch(setAvailableProducts([{ ...product, symbols: ['XAUUSD.a'] }]));
  store.dispatch(setTradeableSymbol(symbols));
  jest.clearAllMocks();
  render(<NoTransaction type={type} />);
  fireEvent.press(screen.getByRole('button', { name: 'Trading Sekarang' }));
};
const page = { symbolId: 'XAUUSD.a', productId: 'XAU', productSymbol: 'GOLD', directEmitter: true };

it.each(['open', 'Point History'])('leads from "%s" to the first product', (type) => {
  pressTrade(type, { live_accounts: [{ account: '700201' }] } as User, ['XAUUSD.a']);
  expect(navigate).toHaveBeenCalledWith('symbolDetail', expect.objectContaining(page));
});

it('leads from points to the application for a live account, without one', () => {
  pressTrade('Point History', {}, []);
  expect(navigate).not.toHaveBeenCalled();
  expect(checkEmailVerification).toHaveBeenCalledWith('a@qiva.test', 'CreateLiveAccountRevamp');
});

it('names any other kind of order', () => {
  render(<NoTransaction type="history" />);
  expect(screen.getByText('Belum ada history order')).toBeTruthy();
});
