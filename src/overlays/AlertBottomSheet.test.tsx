import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { AlertType } from '@/config/constants';
import { trackMixpanelPage } from '@/services/analytics';
import { checkEmailVerification } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { store } from '@/store';
import type { AlertRequest } from '@/store/general';
import { closeAlert, closeRootSheets, openAlert } from '@/store/overlays';
import { setUser } from '@/store/session';
import { AlertBottomSheet } from './AlertBottomSheet';

jest.mock('@/services/guards');
jest.mock('@/services/navigation');

const isOpen = () => store.getState().generalReducer.alertBottomSheet.visible;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const open = (request: AlertRequest) => act(() => openAlert(request));
const show = (request: AlertRequest) => {
  open(request);
  render(
    <Provider store={store}>
      <AlertBottomSheet />
    </Provider>,
  );
};

beforeEach(() => {
  jest.clearAllMocks();
  act(closeAlert);
});

test.each<[AlertType, string, string]>([
  ['ERROR_ALERT', 'Oops. Terjadi kesalahan', 'COBA LAGI'],
  ['HIGH_LEVERAGE_NOT_COMPATIBLE', 'Tidak memenuhi syarat', 'SELESAI'],
  ['SUCCESS_REACTIVE_REFERRAL', 'Permintaan Reaktivasi Akun Referral Berhasil Dikirim', 'Selesai'],
])('%s has a title and a button that closes it', (type, title, button) => {
  show({ type });
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  expect(screen.getByText('Maaf terjadi kesalahan')).toBeOnTheScreen();
  press(button);
  expect(isOpen()).toBe(false);
});

test('the title of the request wins, an empty one too', () => {
  show({ type: 'HANDLE_DEPOSIT_DEMO', title: 'Belum Dapat Melakukan Penarikan Dana' });
  expect(screen.getByRole('heading')).toHaveTextContent('Belum Dapat Melakukan Penarikan Dana');
  open({ type: 'ERROR_ALERT', title: '' });
  expect(screen.queryByText('Oops. Terjadi kesalahan')).toBeNull();
});

test.each<[AlertType, string, () => void]>([
  [
    'HANDLE_DEPOSIT_DEMO',
    'BUKA AKUN LIVE',
    () => expect(checkEmailVerification).toHaveBeenCalledWith('a@qiva.test', 'CreateLiveAccountRevamp'),
  ],
  [
    'INSUFFICIENT_MONEY',
    'DEPOSIT SEKARANG',
    () => {
      expect(navigate).toHaveBeenCalledWith('DepositScreen');
      expect(trackMixpanelPage).toHaveBeenCalledWith('Failed withdraw, Insufficient balance');
    },
  ],
])('%s leads on, from its own button and from "Nanti Saja"', (type, button, expectAction) => {
  store.dispatch(setUser({ personal_info: { email: 'a@qiva.test' } }));
  show({ type });
  press(button);
  expectAction();
  expect(isOpen()).toBe(false);

  jest.clearAllMocks();
  open({ type, confirmBtn: { label: 'Ya', callBack: () => {} } });
  press('Nanti Saja');
  expectAction();
});

test('an action of the request replaces that of the type', () => {
  const onPressScreen = jest.fn();
  show({ type: 'INSUFFICIENT_MONEY', onPressScreen });
  press('DEPOSIT SEKARANG');
  expect(onPressScreen).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
  expect(isOpen()).toBe(false);
});

test('an alert that a button leads to stays open', () => {
  const next = () => openAlert({ type: 'CORPORATE_OPEN_LIVE' });
  show({ type: 'HANDLE_DEPOSIT_DEMO', onPressScreen: next });
  press('BUKA AKUN LIVE');
  expect(screen.getByRole('heading')).toHaveTextContent('Gagal Buka Akun Live');
  open({ type: 'DUPLICATE_BANK', confirmBtn: { label: 'Setuju', callBack: next } });
  press('Setuju');
  expect(screen.getByRole('heading')).toHaveTextContent('Gagal Buka Akun Live');
});

test('a request with a retry and a question shows both pairs of buttons', () => {
  const onSubmit = jest.fn();
  const callBack = jest.fn();
  const request: AlertRequest = { type: 'ORDER_ALERT', onSubmit, confirmBtn: { label: 'Setuju', callBack } };
  show(request);
  expect(screen.queryByRole('button', { name: 'SELESAI' })).toBeNull();

  press('Coba Lagi');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(true);

  press('Setuju');
  expect(callBack).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);

  open(request);
  press('Batal');
  expect(isOpen()).toBe(false);
});

test('the end of a session closes it and runs nothing', () => {
  const callback = jest.fn();
  show({ type: 'ERROR_ALERT', onSubmit: callback, onPressScreen: callback });
  act(closeRootSheets);
  expect(screen.queryByRole('heading')).toBeNull();
  expect(callback).not.toHaveBeenCalled();
});
