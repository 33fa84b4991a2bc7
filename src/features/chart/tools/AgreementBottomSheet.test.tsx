import { act, fireEvent, screen } from '@testing-library/react-native';
import { advanceTime, type Answer, renderRoute, serve } from '@/services/testing';
import { store } from '@/store';
import { isOneClickSelector } from '../saved/preferences';
import { startTrader } from '../testing';
import { AgreementBottomSheet } from './AgreementBottomSheet';

jest.mock('@/ui/html/Html', () => ({ Html: () => null, loadHtmlRenderer: async () => {} }));
jest.useFakeTimers();

const TEXT: Answer = [200, { status: 1, data: { id: { content: '<p>Syarat</p>' } } }];
const open = async (answer: Answer | Promise<Answer>, text: Answer = TEXT) => {
  await startTrader();
  const calls = serve((path) => (path.endsWith('-submit') ? answer : text));
  const onClose = jest.fn();
  const Page = () => <AgreementBottomSheet visible onAgreed={() => {}} onClose={onClose} />;
  renderRoute('symbolDetail', { symbolDetail: Page });
  await advanceTime(0);
  fireEvent.press(screen.getByRole('checkbox'));
  const button = screen.getByRole('button', { name: 'Aktifkan Fitur One Click Trading' });
  return { onClose, button, submits: () => calls.filter(({ address }) => address.endsWith('-submit')) };
};
const isOneClick = () => isOneClickSelector(store.getState());

it.each<[Answer, boolean]>([
  [[200, { status: 1 }], true],
  [[200, { status: 0 }], false],
  [[400, { status: 0 }], false],
  [[401, { errors: { redirect_to: 'LOGIN_PAGE' } }], false],
  ['unreachable', false],
])('two taps send one agreement, and after %j one-click trading is %s', async (answer, isOn) => {
  const { onClose, button, submits } = await open(answer);
  fireEvent.press(button);
  fireEvent.press(button);
  await advanceTime(3000);
  expect(submits()).toHaveLength(1);
  expect(isOneClick()).toBe(isOn);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it("can't be accepted while its text can't be read", async () => {
  const { button, submits } = await open([200, { status: 1 }], 'unreachable');
  fireEvent.press(button);
  await advanceTime(0);
  expect(submits()).toEqual([]);
});

it('switches nothing on when the chart was left meanwhile', async () => {
  const { button } = await open(new Promise((resolve) => setTimeout(resolve, 500, [200, { status: 1 }])));
  fireEvent.press(button);
  act(() => screen.unmount());
  await advanceTime(600);
  expect(isOneClick()).toBe(false);
});
