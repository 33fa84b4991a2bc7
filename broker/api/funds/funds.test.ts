import { rsaEncrypt } from '@/platform/security/cipher';
import { LOGINS } from '../../fixtures/logins';
import { withBroker } from '../../testing';

jest.mock('@/platform/security/random', () => jest.requireActual('node:crypto'));

const { call, signIn } = withBroker();
beforeEach(() => call('PUT', '/control/backoffice', { held: true }));
const settle = async () => {
  await call('PUT', '/control/backoffice', { held: false });
  await call('PUT', '/control/backoffice', { held: true });
};
const setBalance = (login: string, balance: number) =>
  call('PATCH', `/control/users/${LOGINS.live.email}`, { accounts: { [login]: { balance } } });

const as = async (who: 'live' | 'partner') => {
  const { api, tokens } = await signIn(LOGINS[who].email);
  const read = async (path: string) => (await api('GET', path)).body.data;
  return {
    api,
    read,
    /** The refusal's text; undefined for a success. */
    refusal: async (path: string, fields?: object, method = 'POST') =>
      (await api(method, path, fields)).body.errors?.message.id,
    proof: async (record: object) => ({
      credentials: await rsaEncrypt(
        (await read('/v3/client-pin/public-key')).keys[0].key,
        JSON.stringify({ timestamp: Date.now() / 1000, pin: LOGINS[who].pin, ...record }),
      ),
      refresh_token: tokens.refresh_token,
    }),
    balance: async (index: number) =>
      (await read('/v3/data/get-data?type=initial_data')).live_accounts[index].portofolio_info.balance,
  };
};

describe('a withdrawal', () => {
  const [SEND, LIST] = ['/v3/request/withdrawal-request', '/v3/withdrawal/list'];
  const request = {
    live_id: 4202,
    amount: '500.10',
    created_via: 'app',
    client_profile_bank_id: 101_021,
    withdraw_to_bank: 101_021,
    to_bank_id: 1,
    to_bank_currency_id: 1,
    to_bank_account_name: 'Budi Santoso',
    to_bank_account_no: '5270110102',
    to_bank_branch: 'KCU Sudirman',
    to_bank_state_branch_no: null,
    to_bank_swift_code: null,
  };
  const withdraw = async () => {
    const client = await as('live');
    const body = { ...request, ...(await client.proof({ event_type: 'WITHDRAWAL' })) };
    expect(await client.refusal(SEND, body)).toBeUndefined();
    return { ...client, body, request_id: (await client.read(LIST))[0].id };
  };

  it('holds its amount, counts once, and is then paid', async () => {
    const { refusal, read, balance, body, request_id } = await withdraw();
    expect(await refusal(`${SEND}-validate`, request)).toMatch('USD 12.30');
    expect(await refusal(SEND, body)).toMatch('sudah pernah');
    await settle();
    expect([(await read(LIST))[0].status_label, await balance(1)]).toEqual(['Dana Terkirim', 12.3]);
    expect(await refusal('/v3/request/withdrawal-cancel', { request_id })).toMatch('tidak dapat dibatalkan');
  });

  it('takes nothing once it is cancelled', async () => {
    const { refusal, balance, request_id } = await withdraw();
    await refusal('/v3/request/withdrawal-cancel', { request_id });
    expect(await refusal(`${SEND}-validate`, request)).toBeUndefined();
    await settle();
    expect(await balance(1)).toBe(512.4);
  });

  it('fails when the money has gone meanwhile', async () => {
    const { read, balance } = await withdraw();
    await setBalance('700202', 100);
    await settle();
    expect([(await read(LIST))[0].status_label, await balance(1)]).toEqual(['Gagal', 100]);
  });

  it.each([
    [{ amount: 0 }, {}, 'harus diisi'],
    [{ amount: '9.99' }, {}, 'Minimal'],
    [{ live_id: 4201, amount: '25400' }, {}, 'tidak mencukupi'],
    [{ live_id: 4301 }, {}, 'Akun tidak ditemukan'],
    [{ to_bank_account_no: '999' }, {}, 'tidak sesuai'],
    [{}, { pin: '000000' }, 'PIN yang Anda masukkan salah'],
    [{}, { event_type: 'LOGIN' }, 'tidak berlaku'],
  ])('is refused with %j and the credential %j', async (change, record, text) => {
    const { refusal, proof } = await as('live');
    expect(
      await refusal(SEND, {
        ...request,
        ...change,
        ...(await proof({ event_type: 'WITHDRAWAL', ...record })),
      }),
    ).toMatch(text);
  });
});

describe('an overbook', () => {
  const SEND = '/v3/request/overbook-request';
  const request = {
    from_account_type: 'LIVE',
    to_account_type: 'LIVE',
    live_id_1: 4201,
    live_id_2: 4202,
    amount: '100',
    currency_id: 148,
    ip_address_request: '',
    created_via: 'app',
  };

  it("moves what the PIN confirmed, at the accounts' rates", async () => {
    const { refusal, proof, balance } = await as('live');
    const body = { ...request, ...(await proof({ event_type: 'OVERBOOK', ...request })) };
    expect(await refusal(SEND, { ...body, amount: '900' })).toMatch('tidak berlaku');
    expect(await refusal(SEND, body)).toBeUndefined();
    await settle();
    expect([await balance(0), await balance(1)]).toEqual([25_300, 674.9]);
  });

  it("turns a partner's rupiah into dollars", async () => {
    const { refusal, proof, read, balance } = await as('partner');
    const fields = {
      ...request,
      from_account_type: 'EWALLET_REFERRAL',
      live_id_1: 10_103,
      live_id_2: 4301,
      amount: '1625000',
      currency_id: 1,
    };
    expect(
      await refusal(SEND, { ...fields, ...(await proof({ event_type: 'OVERBOOK', ...fields })) }),
    ).toBeUndefined();
    await settle();
    expect(await balance(0)).toBe(8250);
    expect((await read('/v3/overbook/attributes')).account_list_from[1].equity).toBe(11_125_000);
  });

  it('needs two accounts, and a source that is far from a stop-out', async () => {
    const { api, refusal } = await as('live');
    expect(await refusal(`${SEND}-validate`, { ...request, live_id_2: 4201 })).toMatch('tidak boleh sama');
    await call('PATCH', `/control/users/${LOGINS.live.email}`, { accounts: { 700201: { balance: 1500 } } });
    expect((await api('POST', `${SEND}-validate`, request)).body.errors.internal_code).toBe('STOP_OUT');
  });
});

describe('bank accounts', () => {
  const [REQUEST, LIST] = ['/v3/request/bank-account-request', '/v3/profile/profile-bank-list'];

  it.each([
    ['Budi Santoso', 'Approved', 4],
    ['Orang Lain', 'Rejected', 3],
  ])('one in the name of %s needs its code, and is %s', async (bank_account_name, status, count) => {
    const { api, refusal, read } = await as('live');
    const fields = {
      bank_account_type_id: 1,
      bank_id: 4,
      bank_branch: 'Depok',
      bank_account_no: '123456789',
      bank_account_name,
      bank_currency_id: 1,
      created_via: 'API-QIVA-MOBILE',
    };
    const request_id = (await api('POST', `${REQUEST}-create`, fields)).body.data.detail.id;
    expect(await refusal(`${REQUEST}-otp-verification`, { request_id, otp_code: '000000' })).toMatch('salah');
    await refusal(`${REQUEST}-otp-verification`, { request_id, otp_code: '123456' });
    expect((await api('POST', `${REQUEST}-create`, fields)).body.errors.type).toBe('BANK_ACCOUNT_DUPLICATED');
    await settle();
    expect([(await read(REQUEST))[0].status_name, (await read(LIST)).length]).toEqual([status, count]);
  });

  it('the one for commissions can be deleted only after another has taken its place', async () => {
    const { refusal, read } = await as('partner');
    const remove = () => refusal('/v3/profile/profile-bank-disable?id=101031', undefined, 'DELETE');
    await refusal('/v3/profile/profile-bank-set-as-commission?id=101032');
    expect(await remove()).toMatch('tidak dapat dihapus');
    await settle();
    expect(await remove()).toBeUndefined();
    expect(await read(LIST)).toMatchObject([
      { id: 101_032, bank_commission_status_id: 2 },
      { is_commission: 0 },
    ]);
  });
});
