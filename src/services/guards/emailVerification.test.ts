import { isOnline } from '@/platform/network';
import { checkEmail } from '@/services/api/auth';
import { navigate } from '@/services/navigation';
import { store } from '@/store';
import { setUser } from '@/store/session';
import { checkEmailVerification } from './emailVerification';

jest.mock('@/platform/network');
jest.mock('@/services/api/auth');
jest.mock('@/services/navigation');

const general = () => store.getState().generalReducer;
const answer = (is_email_verified: boolean) =>
  jest.mocked(checkEmail).mockResolvedValue({ status: 1, data: { is_email_verified } });

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(isOnline).mockResolvedValue(true);
  store.dispatch(setUser({}));
});

test.each([
  [true, 'CreateLiveAccountRevamp'],
  [false, 'Verification'],
])('a verified address (%s) leads to %s', async (verified, page) => {
  answer(verified);
  await checkEmailVerification('a@qiva.test', 'CreateLiveAccountRevamp');
  expect(navigate).toHaveBeenCalledWith(page);
});

test('offline, the notice offers the same check again', async () => {
  jest.mocked(isOnline).mockResolvedValueOnce(false);
  answer(true);
  await checkEmailVerification('a@qiva.test', 'CreateLiveAccountRevamp');
  expect(checkEmail).not.toHaveBeenCalled();
  general().networkBottomSheet.retryCallback?.();
  await new Promise(setImmediate);
  expect(navigate).toHaveBeenCalledWith('CreateLiveAccountRevamp');
});

test('a corporate client is refused', async () => {
  store.dispatch(setUser({ corporate_info: { is_corporate: true } }));
  answer(true);
  await checkEmailVerification('a@qiva.test', 'CreateLiveAccountRevamp');
  expect(general().alertBottomSheet).toMatchObject({ visible: true, type: 'CORPORATE_OPEN_LIVE' });
  expect(checkEmail).not.toHaveBeenCalled();
});

test('without a reply a notice says so', async () => {
  jest.mocked(checkEmail).mockRejectedValue('Network request failed');
  await checkEmailVerification('a@qiva.test', 'CreateLiveAccountRevamp');
  expect(navigate).not.toHaveBeenCalled();
  expect(general().networkBottomSheet.visible).toBe(true);
});
