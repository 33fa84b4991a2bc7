import { LOGINS } from '../../fixtures/logins';
import { withBroker } from '../../testing';

const { signIn, call } = withBroker();

const PERIOD = 'start_date=2020/1/01&end_date=2099/12/31&page=1';
const toDomicile = (sku_id: string) => ({ sku_id, trackname: 'Hadiah', address_type: 'domisili' });

const loyalty = async (email: string) => {
  const { api } = await signIn(email);
  return {
    read: async (path: string) => (await api('GET', `/v3/loyalty/${path}`)).body.data,
    redeem: (body: object) => api('POST', '/v3/loyalty/redeem-submit', body),
  };
};

it('takes the points and the last item, and shows that in both histories', async () => {
  const { read, redeem } = await loyalty(LOGINS.live.email);
  const before = (await read('my-point')).total_point;
  expect((await redeem(toDomicile('7007'))).status).toBe(200);
  expect((await read('my-point')).total_point).toBe(before - 7200);
  expect((await read('product-detail?product_id=7')).variants[0].options.stock_available).toBe(0);
  expect((await read(`reward-point-transaction-list?${PERIOD}`))[0]).toMatchObject({
    point: '7200.00',
    dr_cr: 2,
  });
  expect((await read(`redeem-transaction-list?${PERIOD}`))[0]).toMatchObject({
    product_name: 'Headphone',
    status_name: 'Request',
  });
  await call('PUT', '/control/backoffice', { held: false });
  expect((await read(`redeem-transaction-list?${PERIOD}`))[0].status_name).toBe('Shipped');
});

const mixedRegions = {
  address_type: 'manual',
  sku_id: '7001',
  address: 'Jl. Dago 5',
  zip_code: '40135',
  province_id: 1,
  kabupaten_id: 201,
  kecamatan_id: 20101,
  kelurahan_id: 2010101,
  receiver_name: 'Budi',
  receiver_mobile_phone: '0812',
};

it('has as many points as its history tells', async () => {
  const { read } = await loyalty(LOGINS.live.email);
  let total = 0;
  for (let page = 1; page < 20; page++) {
    const rows = await read(`reward-point-transaction-list?${PERIOD.replace(/1$/, String(page))}`);
    for (const { point, dr_cr } of rows) total += dr_cr === 1 ? Number(point) : -point;
  }
  expect((await read('my-point')).total_point).toBe(total);
});

it('gives points for a closed lot, and for the step of a campaign that it reaches', async () => {
  const email = LOGINS.partner.email;
  const { read } = await loyalty(email);
  const { order } = await signIn(email);
  const before = (await read('my-point')).total_point;
  const trade = {
    login: '700301',
    symbol: 'EURUSD',
    lot: 1,
    price: 1.1,
    sl: 0,
    tp: 0,
    exd: 0,
    ext: 0,
    comment: '',
    password: '',
  };
  const { ticket } = (await order(100, trade)).body.data.detail[0];
  await order('trade-close', { ...trade, ticket });
  expect((await read('my-point')).total_point).toBe(before + 40 + 500);
});

it.each([
  ['too few points', 'live', toDomicile('7003'), 'Poin'],
  ['no stock', 'live', toDomicile('7004'), 'Stok'],
  ['a city of another province', 'live', mixedRegions, 'Alamat'],
  ['no live account', 'demo', toDomicile('7010'), 'Akun Live'],
] as const)('refuses a redemption with %s', async (_case, client, body, text) => {
  const { read, redeem } = await loyalty(LOGINS[client].email);
  const before = await read('my-point');
  expect((await redeem(body)).body.errors.message.id).toContain(text);
  expect(await read('my-point')).toEqual(before);
});

it('registers for an event once, and only with a token', async () => {
  const grant = await call('POST', '/api/registration/generate-api-token?email=a@qiva.test&name=Andi', {});
  const person = { event_id: 1, email: 'a@qiva.test', first_name: 'Andi', mobile_phone: '0812' };
  const register = async (token: string) =>
    (await call('POST', '/backoffice/publicweb/events/event-register', { ...person, token })).status;
  const token = grant.body.data.data;
  expect([await register('guessed'), await register(token), await register(token)]).toEqual([400, 200, 400]);
});
