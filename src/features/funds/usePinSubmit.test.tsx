import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { getOverBookDataHistory, overbookClient, withdrawClientPin } from '@/services/api/funds';
import { getCurrentRoute, navigate, reset } from '@/services/navigation';
import type { PinFlow } from '@/services/navigation/params';
import {
  advanceTime,
  type Answer,
  general,
  renderRoute,
  resetApp,
  serve,
  signedIn,
  stack,
} from '@/services/testing';
import { usePinSubmit } from './usePinSubmit';

jest.mock('@/platform/network', () => ({
  ...jest.requireActual('@/platform/network'),
  isOnline: async () => true,
}));
jest.mock('@/services/session/secrets/serverKey', () => ({
  encrypRSA: async (text: string) => text,
  handlePublicKey: async () => {},
}));
jest.mock('@/services/storedSession/tokens', () => ({
  getAccessTokenObj: async () => ({ refresh_token: 'refresh' }),
  storeAccessTokenObj: async () => {},
}));
jest.useFakeTimers();

const [validate, send, resetForm] = [jest.fn(), jest.fn(), jest.fn()];
const refusal = (id: string, redirect_to?: string) => ({
  status: 0,
  errors: { message: { id }, redirect_to },
});
let pinAnswers: Answer[];
let mustCreatePin: boolean;

const submit = async (event: 'WITHDRAWAL' | 'OVERBOOK' = 'WITHDRAWAL') => {
  const Form = () => {
    const [amount, setAmount] = useState('25');
    const [start] = usePinSubmit({
      event,
      body: { amount },
      validate,
      send,
      resetForm,
      successText: 'Terkirim',
    });
    return (
      <>
        <Button title="KIRIM" onPress={() => start()} />
        <Button title="UBAH" onPress={() => setAmount('2500')} />
      </>
    );
  };
  renderRoute(event === 'OVERBOOK' ? 'OverBook' : 'WithDraw', { WithDraw: Form, OverBook: Form });
  fireEvent.press(screen.getByRole('button', { name: 'KIRIM' }));
  await advanceTime(0);
  return getCurrentRoute()!.params as PinFlow;
};

/** What the PIN pages do with the digits. */
const confirm = (flow: PinFlow) =>
  act(async () => {
    await flow.functionCallback!({ pin: '123456' });
    flow.navigationCallback!();
  });

beforeEach(async () => {
  resetApp();
  await signedIn();
  pinAnswers = [];
  mustCreatePin = false;
  serve((path) =>
    path.endsWith('/verify-pin')
      ? (pinAnswers.shift() ?? [200, { status: 1 }])
      : [200, { data: { is_force_set_pin: mustCreatePin } }],
  );
  resetForm.mockReset();
  for (const operation of [validate, send]) operation.mockReset().mockResolvedValue({ status: 1 });
});

test.each([
  ['WITHDRAWAL', 'WithDraw', undefined],
  ['OVERBOOK', 'OverBook', '25'],
] as const)('%s is sent once, through a key renewal and a repeated PIN', async (event, name, amount) => {
  pinAnswers = [[400, refusal('', 'REQUEST_PUBLIC_KEY')]];
  const flow = await submit(event);
  expect(getCurrentRoute()).toMatchObject({ name: 'pinRegistration', params: { mode: 'REDIRECT_PIN' } });
  void flow.functionCallback!({ pin: '123456' });
  await confirm(flow);
  await confirm(flow);

  expect(send.mock.calls).toEqual([
    [{ amount: '25', credentials: expect.any(String), refresh_token: 'refresh' }],
  ]);
  const credential = JSON.parse(send.mock.lastCall[0].credentials);
  expect([credential.event_type, credential.pin, credential.amount]).toEqual([event, '123456', amount]);
  expect(resetForm).toHaveBeenCalledTimes(1);
  expect(general().toastController.message).toBe('Terkirim');
  expect(getCurrentRoute()).toMatchObject({ name, params: { activeTabIndex: 1 } });
});

test('a refused validation asks for no PIN', async () => {
  validate.mockRejectedValue({ status: 400, data: refusal('Saldo kurang') });
  await submit();
  expect(getCurrentRoute()?.name).toBe('WithDraw');
  expect(general().toastController.message).toBe('Saldo kurang');
});

test('a validation without a reply blames the connection, since nothing has been sent', async () => {
  validate.mockRejectedValue('Network request failed');
  await submit();
  const { visible, screen: toCheck } = general().networkBottomSheet;
  expect([visible, toCheck]).toEqual([true, undefined]);
});

test('a validation that is refused after the form was left is told by an alert', async () => {
  validate.mockImplementation(
    () => new Promise((_, reject) => setTimeout(reject, 500, { status: 400, data: refusal('Saldo kurang') })),
  );
  await submit();
  act(() => reset('Dashboard'));
  await advanceTime(500);
  expect(general().alertBottomSheet).toMatchObject({ visible: true, description: 'Saldo kurang' });
});

test('a form that is changed during its validation asks for no PIN', async () => {
  validate.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 500, { status: 1 })));
  await submit();
  fireEvent.press(screen.getByRole('button', { name: 'UBAH' }));
  await advanceTime(500);
  expect(getCurrentRoute()?.name).toBe('WithDraw');
});

test('a client without a PIN creates one first', async () => {
  mustCreatePin = true;
  const flow = await submit();
  expect(getCurrentRoute()).toMatchObject({ name: 'pinConfirmation', params: { mode: 'FORCE_UPDATE_PIN' } });
  await confirm(flow);
  expect(send).toHaveBeenCalledTimes(1);
});

test('a wrong PIN sends nothing, and can be corrected', async () => {
  pinAnswers = [[400, refusal('PIN salah')]];
  const flow = await submit();
  await expect(flow.functionCallback!({ pin: '000000' })).rejects.toMatchObject({ type: 'VERIFY_PIN' });
  expect(send).not.toHaveBeenCalled();
  await confirm(flow);
  expect(send).toHaveBeenCalledTimes(1);
});

test('after a forgotten PIN the user is back at the form', async () => {
  const flow = await submit();
  act(() => flow.navigationCallback!());
  expect(getCurrentRoute()).toMatchObject({ name: 'WithDraw', params: { activeTabIndex: 0 } });
});

test.each([
  [{ status: 400, data: refusal('Ditolak') }, { toastController: { message: 'Ditolak' } }, 0],
  ['Network request failed', { networkBottomSheet: { visible: true, screen: 'WithDraw' } }, 1],
])(
  'a request that fails with %j is reported, and the form can send it again only after a refusal',
  async (failure, notice, activeTabIndex) => {
    send.mockRejectedValue(failure);
    await confirm(await submit());
    expect(general()).toMatchObject(notice);
    expect(resetForm).toHaveBeenCalledTimes(activeTabIndex);
    expect(getCurrentRoute()).toMatchObject({ name: 'WithDraw', params: { activeTabIndex } });
  },
);

test.each([
  ['WITHDRAWAL', withdrawClientPin, 'WithDraw'],
  ['OVERBOOK', overbookClient, 'OverBook'],
] as const)('%s that is never answered ends as unknown', async (event, operation, name) => {
  send.mockImplementation(operation);
  const flow = await submit(event);
  serve((path) => (path.endsWith('-request') ? 'silent' : [200, { status: 1 }]));
  void flow.functionCallback!({ pin: '123456' });
  await advanceTime(0);
  await advanceTime(60_000);
  expect(general().networkBottomSheet).toMatchObject({ visible: true, screen: name });
});

test.each<[string, own: Answer, other: Answer | null]>([
  ['a failure of the server', [500], null],
  ['a failure of the server to answer another call', 'silent', [500]],
  ['an expired session', 'silent', [401]],
  ['maintenance', 'silent', [503]],
])('%s signs out, and says to check the history', async (_, own, other) => {
  send.mockImplementation(withdrawClientPin);
  const flow = await submit();
  serve((path) =>
    path.endsWith('/verify-pin') ? [200, { status: 1 }] : path.endsWith('-request') ? own : other!,
  );
  void flow.functionCallback!({ pin: '123456' });
  await advanceTime(0);
  if (other) getOverBookDataHistory().catch(() => {});
  await advanceTime(3000);
  expect(getCurrentRoute()?.name).toBe('Login');
  expect(general()).toMatchObject({
    networkBottomSheet: { visible: true, screen: 'WithDraw' },
    alertBottomSheet: { visible: false },
  });
});

test('a server error after an answered request has the general alert', async () => {
  await confirm(await submit());
  serve(() => [500]);
  getOverBookDataHistory().catch(() => {});
  await advanceTime(0);
  expect(general()).toMatchObject({
    networkBottomSheet: { visible: false },
    alertBottomSheet: { visible: true },
  });
});

test.each([
  [['Dashboard'], () => reset('Dashboard')],
  [['WithDraw', 'Notification'], () => navigate('Notification')],
])('a user who has gone elsewhere learns of the success, and stays there: %j', async (pages, leave) => {
  const flow = await submit();
  act(leave);
  await confirm(flow);
  expect(general().toastController.message).toBe('Terkirim');
  expect(stack()).toEqual(pages);
});
