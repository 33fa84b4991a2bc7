import { fireEvent, screen } from '@testing-library/react-native';
import { advanceTime, type Answer, renderRoute, serve } from '@/services/testing';
import { store } from '@/store';
import { isOneClickSelector } from '../saved/preferences';
import { startTrader } from '../testing';
import { AgreementBottomSheet } from './AgreementBottomSheet';

jest.mock('@/platform/security/secrets');
jest.mock('@/services/analytics');
jest.mock('@/ui/html/Html', () => ({ Html: () => null }));
jest.useFakeTimers();

it.each<[Answer, boolean]>([
  [[200, { status: 1 }], true],
  [[200, { status: 0 }], false],
  [[400, { status: 0 }], false],
  [[401, { errors: { redirect_to: 'LOGIN_PAGE' } }], false],
  ['unreachable', false],
])('two taps send one agreement, and after %j one-click trading is %s', async (answer, isOn) => {
  await startTrader();
  const calls = serve((path) => (path.endsWith('-submit') ? answer : [200, { status: 1 }]));
  const onClose = jest.fn();
  const Page = () => <AgreementBottomSheet visible onAgreed={() => {}} onClose={onClose} />;
  renderRoute('symbolDetail', { symbolDetail: Page });
  fireEvent.press(screen.getByRole('checkbox'));
  const button = screen.getByRole('button', { name: 'Aktifkan Fitur One Click Trading' });
  fireEvent.press(button);
  fireEvent.press(button);
  await advanceTime(3000);
  expect(calls.filter(({ address }) => address.endsWith('-submit'))).toHaveLength(1);
  expect(isOneClickSelector(store.getState())).toBe(isOn);
  expect(onClose).toHaveBeenCalledTimes(1);
});
