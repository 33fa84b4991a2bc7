import { sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { forgetUser } from '@/store/forgetUser';
import { setUser } from '@/store/session';
import { getDashboardInitialData } from '../../api/user';
import { fetchNotificationData, refreshAccountListData, refreshData } from './refresh';

jest.mock('../../api/user', () => ({ getDashboardInitialData: jest.fn() }));
jest.mock('../../api/notifications', () => ({ allNotifificationCount: jest.fn(async () => undefined) }));
jest.mock('../../api/accounts', () => ({ getLiveList: jest.fn() }));

const ask = jest.mocked(getDashboardInitialData);
const session = () => store.getState().authorizationReducer;
const sari = { personal_info: { name: 'Sari' }, live_accounts: [{ account: '700201' }] };
const renewed = {
  status: 1,
  data: { personal_info: { name: 'Sari Dewi' }, live_accounts: [], demo_accounts: [] },
};

beforeEach(() => store.dispatch(setUser(sari)));

it('renews only what it is asked for', async () => {
  ask.mockResolvedValue(renewed);
  expect(await refreshData()).toBe(renewed);
  expect(session().user).toEqual({ ...sari, personal_info: { name: 'Sari Dewi' } });

  const loaded = refreshAccountListData();
  expect(session().refreshAccountDataLoading).toBe(true);
  expect(await loaded).toBe(renewed);
  expect(session()).toMatchObject({ refreshAccountDataLoading: false, user: { live_accounts: [] } });
});

it.each([
  ['a refusal', () => ask.mockRejectedValue({ status: 500 })],
  ['a reply without data', () => ask.mockResolvedValue({ status: 0 })],
  ['no reply at all', () => ask.mockResolvedValue(undefined)],
])('leaves everything as it is after %s', async (_name, answer) => {
  answer();
  expect([await refreshAccountListData(), await refreshData(), await fetchNotificationData()]).toEqual([
    null,
    null,
    null,
  ]);
  expect(session()).toMatchObject({ refreshAccountDataLoading: false, user: sari, notificationData: null });
});

it('drops an answer for somebody who has left', async () => {
  ask.mockResolvedValue(renewed);
  const late = refreshData();
  sessionScope.begin();
  store.dispatch(forgetUser());
  store.dispatch(setUser({ personal_info: { name: 'Budi' } }));
  expect(await late).toBeNull();
  expect(session().user).toEqual({ personal_info: { name: 'Budi' } });
});
