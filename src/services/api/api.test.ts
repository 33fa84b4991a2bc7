import { API_BACKOFFICE_URL, API_SALES, API_URL } from '@/config/settings';
import { GATEWAY_NOT_READY, TIMEOUT_MARKER } from '@/services/request';
import { watch } from '@/services/testing';
import { store } from '@/store';
import { setAppSessionId } from '@/store/general';
import { setCheckMetaTokenResult } from '@/store/session';
import { getLiveList, mt4Password } from './accounts';
import { generateApiToken, getAccessTokenMeta, validateToken } from './auth';
import { DepositPost, EWalletLinkedSubmit, getDetailDeposit } from './deposit';
import { deleteBankAccountList, SaveRecipientBankAccount as saveRecipient } from './funds';
import { getClientTopMovers, getEconomicCalendar, getFavorites } from './markets';
import { getMaintenanceInfo } from './notifications';
import { getCommisionData, getMyLink } from './partners';
import { eKycAccountStore, getRawProvinces } from './registration';
import { registerEvent } from './rewards';
import { closeTicket, replyTicket } from './support';
import { changeDataRequest, createTrid, getSiteProfile } from './user';

jest.mock('@/platform/files/filePart', () => ({
  filePart: async ({ name, type }: { name: string; type: string }) => new File(['...'], name, { type }),
}));

const server = jest.fn<Promise<Response>, [string, RequestInit & { headers: Record<string, string> }]>();

beforeEach(() => {
  server.mockReset().mockImplementation(async () => new Response('{"status":1}'));
  globalThis.fetch = server as never;
});

/** What left for the server, in a line: the method, the address and the body. */
const sent = () => {
  const [address, { method, body }] = server.mock.lastCall!;
  const line = `${method} ${decodeURIComponent(address).replace(`${API_URL}/`, '/')}`;
  if (!body) return line;
  return `${line} ${body instanceof FormData ? [...body.entries()].map(partOf).join(', ') : body}`;
};
const partOf = ([name, value]: [string, unknown]) =>
  `${name}: ${value instanceof File ? `${value.name} (${value.type})` : value}`;

const photo = { uri: 'file:///photo', type: 'image/png', name: 'photo.png' };

test.each<[what: string, call: () => Promise<unknown>, line: string]>([
  ['no field', getMyLink, 'GET /v3/referral/my-links'],
  [
    'a fixed field before the given ones',
    () => getLiveList({ 'search[account]': '12345' }),
    'GET /v3/live/list?limit=-1&search[account]=12345',
  ],
  [
    'an empty text in an address, but no null',
    () => getCommisionData({ start_date: null, end_date: null, search_query: '', page: 2 }),
    'GET /v3/referral/my-commission?search_query=&page=2',
  ],
  [
    'a list in an address',
    () => getClientTopMovers({ symbol: ['EURUSD', 'XAUUSD'], server: 'A', limit: 3 }),
    'GET /v3/top-movers/list?symbol[]=EURUSD&symbol[]=XAUUSD&server=A&limit=3',
  ],
  [
    'a fixed field in a body',
    () => EWalletLinkedSubmit({ phone_number: 7, bank_id: 128 }),
    'POST /v3/e-wallet/linked-submit {"created_via":"API-QIVA-MOBILE","phone_number":7,"bank_id":128}',
  ],
  [
    'fields in the body and in the address',
    () =>
      eKycAccountStore(
        { transaction_type_id: null, nationality_type_id: 1, password: 'x', app_instance_id: undefined },
        { alias: 'budi', alias_type: 'sales' },
      ),
    'POST /v3/ekyc/account-store?alias=budi&alias_type=sales ' +
      '{"transaction_type_id":null,"nationality_type_id":1,"password":"x"}',
  ],
  [
    'an empty body under fields in the address',
    () => generateApiToken({ email: 'a@b.c', name: 'Budi & Co' }),
    'POST /registration/generate-api-token?email=a@b.c&name=Budi & Co {}',
  ],
  ['an empty body', getAccessTokenMeta, 'POST /v3/auth/accesstoken-gateway {}'],
  ['no body', validateToken, 'POST /v3/auth/tokenvalidate'],
  [
    'a write whose field travels in the address',
    () => saveRecipient({ id: 5 }),
    'POST /v3/profile/profile-bank-set-as-commission?id=5',
  ],
  ['a removal', () => deleteBankAccountList({ id: 5 }), 'DELETE /v3/profile/profile-bank-disable?id=5'],
  [
    'an address made of a field',
    () => mt4Password({ type: 'demo', account: '800101', new_password: 'x' }),
    'POST /v3/demo/change-password {"type":"demo","account":"800101","new_password":"x"}',
  ],
  ['the sales service', getRawProvinces, `GET ${API_SALES}/v1/registration/get-province-list`],
  [
    'the back office',
    () => registerEvent({ event_id: 1, email: 'a', first_name: 'b', mobile_phone: 'c', token: 'd' }),
    `POST ${API_BACKOFFICE_URL}/publicweb/events/event-register ` +
      '{"event_id":1,"email":"a","first_name":"b","mobile_phone":"c","token":"d"}',
  ],
  [
    'a form with a file, without its empty fields',
    () => replyTicket({ ticket_id: 3, message: '', 'file_attachment[0]': photo }),
    'POST /v3/ticket/reply ticket_id: 3, file_attachment[0]: photo.png (image/png), created_via: API-QIVA-MOBILE',
  ],
])('sends %s', async (_what, call, line) => {
  await call();
  expect(sent()).toBe(line);
});

test('a record without what it is shown by is left out of its list', async () => {
  const data = [{ date: '2026-01-05 09:30:00' }, { title: 'GDP' }, { date: '' }, null];
  server.mockResolvedValue(new Response(JSON.stringify({ status: 1, data })));
  const query = { symbol: 'EURUSD', start_date: '2026-01-05', level: [], page: 1 };
  expect(await getEconomicCalendar(query)).toEqual({ status: 1, data: data.slice(0, 1) });
});

describe('headers', () => {
  const contentHeaders = async (call: Promise<unknown>) => {
    await call;
    const {
      'device-type': _d,
      'os-version': _o,
      'app-version': _a,
      ...rest
    } = server.mock.lastCall![1].headers;
    return rest;
  };

  it('names JSON unless the operation has headers of its own', async () => {
    expect(await contentHeaders(getSiteProfile())).toEqual({
      'Content-type': 'application/json',
      Accept: 'application/json',
    });
    const deposit = { live_id: 1, from_bank_profile_id: 2, amount: '10', currency_id: 1 };
    expect(await contentHeaders(DepositPost(deposit))).toEqual({ 'Content-Type': 'application/json' });
  });

  it('leaves the header of a form to the platform, which knows its boundary', async () => {
    expect(await contentHeaders(createTrid({ user_id: 1 }))).toEqual({});
  });

  it('sends the session id as it is at the call', async () => {
    store.dispatch(setAppSessionId('first'));
    expect(await contentHeaders(getLiveList())).toEqual({ 'x-unique-id': 'first' });
    store.dispatch(setAppSessionId('second'));
    expect(await contentHeaders(getLiveList())).toEqual({ 'x-unique-id': 'second' });
  });
});

it('sends no favourites before the gateway is ready', async () => {
  const favourites = { account: '800101', account_mode: 'demo' } as const;
  store.dispatch(setCheckMetaTokenResult(false));
  await expect(getFavorites(favourites)).rejects.toBe(GATEWAY_NOT_READY);
  expect(server).not.toHaveBeenCalled();

  store.dispatch(setCheckMetaTokenResult(true));
  await getFavorites(favourites);
  expect(sent()).toBe(
    'GET /v3/client-symbol-favourites/list-favourites-by-account' +
      '?search[is_favourite]=1&account=800101&account_mode=demo',
  );
});

it('gives a file five minutes to arrive, and a form without one the usual minute', async () => {
  jest.useFakeTimers();
  server.mockReturnValue(new Promise(() => {}));
  const reply = { ticket_id: 3, message: 'Halo' };
  const [photoReply, textReply] = [{ ...reply, 'file_attachment[0]': photo }, reply].map((fields) =>
    watch(replyTicket(fields)),
  );
  await jest.advanceTimersByTimeAsync(299_000);
  expect(textReply!.failure).toBe(TIMEOUT_MARKER);
  expect(photoReply!.isPending).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(photoReply!.failure).toBe(TIMEOUT_MARKER);
  jest.useRealTimers();
});

it('opens the alert for a refusal unless the caller shows it', async () => {
  server.mockImplementation(
    async () => new Response('{"errors":{"message":{"id":"Ditolak"}}}', { status: 400 }),
  );
  const alert = () => store.getState().generalReducer.alertBottomSheet;

  await expect(getDetailDeposit({ id: 1 })).rejects.toMatchObject({ status: 400 });
  expect(alert().visible).toBe(false);
  await expect(changeDataRequest({ attribute_key: 'email', old_value: 'a@b.c' })).rejects.toBeDefined();
  expect(alert()).toMatchObject({ visible: true, description: 'Ditolak' });
});

it('is typed: fields are asked for, and a reply can be missing', async () => {
  // @ts-expect-error the id is missing
  await getDetailDeposit({});
  // @ts-expect-error there is no such field
  await closeTicket({ ticket: 1 });
  // @ts-expect-error there may be no reply
  expect((await getMaintenanceInfo()).status).toBe(1);
});
