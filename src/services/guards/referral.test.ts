import { getCurrentRoute, navigate, pop, reset } from '@/services/navigation';
import { sessionScope } from '@/services/scopes';
import { advanceTime, type Answer, general, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { accountIdSelector } from '@/store/selectors';
import { checkReferralDirection } from '.';

jest.mock('@/services/navigation');

const programme = (process_status?: string) => ({
  status: 1,
  data: { process_status, reject_reason_type_name: 'Data tidak sesuai' },
});
const serveProgramme = (status?: string) => serve(() => [200, programme(status)]);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetApp();
  await signedIn();
});

it.each([
  ['progress', ['ReferralStatus', { type: 'process' }]],
  ['rejected', ['ReferralStatus', { type: 'reject', reason: 'Data tidak sesuai' }]],
  ['Tidak Aktif', ['ReferralStatus', { type: 'suspend' }]],
  ['active', ['newReferralDashboard', { referralData: programme('active').data }]],
  ['reactivation', ['ProgramReferral']],
  [undefined, ['ProgramReferral']],
  ['block', undefined],
])('a partner in state "%s" is led to %j', async (status, target) => {
  serveProgramme(status);
  await checkReferralDirection();
  await advanceTime(1000);
  expect(jest.mocked(navigate).mock.calls).toEqual(target ? [target] : []);
});

it('leads a user without a referral record to the programme', async () => {
  serve(() => [200, { status: 1, data: null }]);
  await checkReferralDirection();
  expect(navigate).toHaveBeenCalledWith('ProgramReferral');
});

it('leaves the old page of an active partner under the loader', async () => {
  jest.mocked(getCurrentRoute).mockReturnValue({ name: 'Referral' });
  serveProgramme('active');
  await checkReferralDirection();
  expect(pop).toHaveBeenCalled();
  expect(general().screenLoader.visible).toBe(true);
  await advanceTime(1000);
  expect(general().screenLoader.visible).toBe(false);
  jest.mocked(getCurrentRoute).mockReset();
});

it('opens nothing for the next user', async () => {
  serveProgramme('active');
  await checkReferralDirection();
  sessionScope.begin();
  await advanceTime(1000);
  expect(navigate).not.toHaveBeenCalled();
});

it.each([
  ['active', true],
  ['progress', undefined],
])('welcomes back only an active partner: %s', async (status, visible) => {
  serveProgramme(status);
  await checkReferralDirection({ isUpdateRedux: true });
  expect(general().is_reactivation_referral).toEqual({ isReactivation: false, visible });
});

it.each([
  [[{ account: '900101', demo_id: 1 }], ['900101']],
  [[], []],
])('opens the dashboard only with an active account: %j', async (demo_accounts, accounts) => {
  const opened: string[] = [];
  jest.mocked(reset).mockImplementation(() => void opened.push(accountIdSelector(store.getState())));
  await signedIn({ demo_accounts });
  serve((path) => (path.includes('referral') ? [200, programme('active')] : 'silent'));
  void checkReferralDirection({ isUpdateRedux: true });
  await advanceTime(3000);
  expect(opened).toEqual(accounts);
  expect(navigate).toHaveBeenCalledWith('newReferralDashboard', expect.anything());
});

it.each<[string, Answer, string]>([
  [
    'says why the server refuses',
    [400, { status: 0, error_code: 400, errors: { message: { id: 'Tautan kedaluwarsa' } } }],
    'Tautan kedaluwarsa',
  ],
  ['tells of a lost connection', 'unreachable', ''],
])('%s', async (_case, answer, text) => {
  serve(() => answer);
  await checkReferralDirection({ isUpdateRedux: true });
  expect(general().toastController.message).toBe(text);
  expect(general().networkBottomSheet.visible).toBe(!text);
  expect(reset).not.toHaveBeenCalled();
});
