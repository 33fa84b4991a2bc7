import { getGatewayForwarder } from '@/services/gateway';
import { accountScope } from '@/services/session/scopes';
import { store } from '@/store';
import { localToMeta, metaToLocal, setupMetaTime } from './serverTime';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.mock('@/services/session/secrets/tokens', () => ({ getAccessTokenObj: async () => null }));

const SEVEN_HOURS = { metadiff: 7 * 3600, metatime: '' };
const gateway = jest.mocked(getGatewayForwarder);

test('both clocks differ by what the server said last', async () => {
  expect(metaToLocal('2024.01.31 20:00:00')).toBe('31 Jan 2024 | 20:00:00');

  gateway.mockResolvedValueOnce({ data: SEVEN_HOURS });
  expect(await setupMetaTime()).toEqual(SEVEN_HOURS);
  expect(metaToLocal('2024.01.31 20:00:00')).toBe('01 Feb 2024 | 03:00:00');
  expect(localToMeta('2024-02-01 03:00:00')).toBe('2024-01-31 20:00:00');

  gateway.mockRejectedValueOnce({ status: 400 });
  await setupMetaTime();
  gateway.mockResolvedValueOnce(undefined);
  await setupMetaTime();
  expect(store.getState().authorizationReducer.metaTimeResponse).toEqual(SEVEN_HOURS);
});

test("a former account's server has no say any more", async () => {
  gateway.mockResolvedValueOnce({ data: SEVEN_HOURS });
  await setupMetaTime();
  gateway.mockResolvedValueOnce({ data: { metadiff: 0, metatime: '' } });
  const late = setupMetaTime();
  accountScope.begin();
  await late;
  expect(store.getState().authorizationReducer.metaTimeResponse).toEqual(SEVEN_HOURS);
});
