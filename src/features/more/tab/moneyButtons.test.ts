import { getCurrentRoute, navigate, push } from '@/services/navigation';
import { type Answer, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { redirectWD } from './moneyButtons';

jest.mock('@/services/navigation');
jest.useFakeTimers();

const withdraw = async (pinStatus: Answer) => {
  jest.clearAllMocks();
  jest.mocked(getCurrentRoute).mockReturnValue({ name: 'More' });
  resetApp();
  await signedIn();
  serve((path) =>
    path.endsWith('/profile') ? [200, { status: 1, data: { is_allow_withdrawal: true } }] : pinStatus,
  );
  await redirectWD();
  await jest.advanceTimersByTimeAsync(100);
};

test('a client without a PIN creates one before the withdrawal opens', async () => {
  await withdraw([200, { status: 1, data: { is_force_set_pin: true } }]);
  expect(navigate).not.toHaveBeenCalled();
  expect(push).toHaveBeenCalledWith(
    'pinConfirmation',
    expect.objectContaining({ mode: 'FORCE_UPDATE_PIN', origin: 'Withdrawal' }),
  );
});

test.each<Answer[]>([['unreachable'], [[200, { status: 0 }]]])(
  'a PIN status that cannot be read shows the network notice: %j',
  async (answer) => {
    await withdraw(answer);
    expect(navigate).not.toHaveBeenCalled();
    expect(store.getState().generalReducer.networkBottomSheet.visible).toBe(true);
  },
);
