import { LOG_LIMIT } from '@/config/constants';
import { getIpAddress } from '@/platform/ipAddress';
import { store } from '.';
import { activityLogSelector, storeActivityLog } from './activityLog';
import { setCurrentActiveAccount, setUser } from './session';

jest.mock('@/platform/ipAddress', () => ({ getIpAddress: jest.fn(async () => '10.0.0.7') }));

const log = () => activityLogSelector(store.getState());

it('notes who did what with which account', async () => {
  store.dispatch(setUser({ personal_info: { name: 'Sari' } }));
  store.dispatch(setCurrentActiveAccount({ id: '700201' }));
  await storeActivityLog({ act: 'login', typ: 'usr', st: 'SUCCESS' });
  const record = log()[0]!;
  expect(record).toMatchObject({ _id: 1, act: 'login', usr: 'Sari', num: '700201', ip: '10.0.0.7', txt: '' });
  expect(Math.abs(Date.parse(record.ts) - Date.now())).toBeLessThan(5000);
  const columns = '_id act typ usr num ip ts txt st pl ord _utcs dT dId dM ald aV os err ct';
  expect(Object.keys(record).join(' ')).toBe(columns);
});

it('writes the record of a sign-out under the name of who signed out', async () => {
  const written = storeActivityLog({ act: 'logout' });
  store.dispatch(setUser(null));
  await written;
  expect(log().at(-1)).toMatchObject({ act: 'logout', usr: 'Sari' });
});

it('drops the oldest record when it is full, and keeps counting', async () => {
  jest.mocked(getIpAddress).mockResolvedValue('');
  const { _id } = log().at(-1)!;
  await Promise.all(Array.from({ length: LOG_LIMIT }, () => storeActivityLog()));
  expect(log()).toHaveLength(LOG_LIMIT);
  expect([log()[0]!._id, log().at(-1)!._id]).toEqual([_id + 1, _id + LOG_LIMIT]);
});
