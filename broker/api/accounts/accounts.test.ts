import { withBroker } from '../../testing';

const { call, signIn } = withBroker();
const LIVE = 'live@qiva.test';
const via = { created_via: 'API-QIVA-MOBILE' };

test('one account of a client has Free Swap at a time', async () => {
  const { api } = await signIn(LIVE);
  const send = (what: string, live_id: number, user_id = 10102) =>
    api('POST', `/v3/request/live-account-${what}-free-swaps`, { live_id, user_id });

  expect((await send('request', 4301)).status).toBe(400);
  expect((await send('request', 4201, 10103)).status).toBe(400);
  expect((await send('request', 4201)).status).toBe(200);
  expect((await send('request', 4202)).status).toBe(400);
  expect((await api('GET', '/v3/live/list?limit=-1')).body).toMatchObject({
    is_person_register_free_swap_program: true,
    data: [{ buttons: { is_show_nonactive_free_swap: true } }, { is_register_free_swap_program: false }],
  });
  expect((await send('cancel', 4201)).status).toBe(200);
  expect((await send('request', 4202)).status).toBe(200);
});

test('Free Swap leaves alone what was charged before', async () => {
  const { api, gateway } = await signIn(LIVE);
  const swaps = async () => {
    const { data } = (await gateway('active-trade-login', { type: 'open' })).body;
    return data.map(({ swap }: { swap: string }) => swap);
  };
  const before = await swaps();
  expect(Math.min(...before)).toBeLessThan(0);
  for (const change of ['request', 'cancel']) {
    await api('POST', `/v3/request/live-account-${change}-free-swaps`, { live_id: 4201, user_id: 10102 });
    expect(await swaps()).toEqual(before);
  }
});

test('high leverage needs a balance and the consent, and binds a quarter of the margin', async () => {
  const { api, gateway } = await signIn(LIVE);
  const status = (id: number) => api('GET', `/v3/request-leverage/leverage-attributes?live_id=${id}`);
  const activate = (is_agree: number) =>
    api('POST', '/v3/request-leverage/activate-submit', { live_id: 4201, is_agree, ...via });

  expect((await status(4202)).body.errors.description.id).toContain('balance minimal');
  expect((await activate(0)).status).toBe(400);
  const margin = async () => (await gateway('user-info', { login: '700201' })).body.data.margin;
  const before = await margin();
  await activate(1);
  expect((await status(4201)).body.data.leverage_status_id).toBe('2');
  expect((await margin()) / before).toBeCloseTo(1 / 4, 2);

  const switchOff = () => api('POST', '/v3/request-leverage/disabled-submit', { live_id: 4201, ...via });
  const setBalance = (balance: number) =>
    call('PATCH', `/control/users/${LIVE}`, { accounts: { 700201: { balance } } });
  await setBalance(2000);
  const check = await api('GET', '/v3/request-leverage/disabled-attributes?live_id=4201');
  for (const { body } of [check, await switchOff()]) expect(body.errors.message.id).toContain('Free margin');
  await setBalance(25_400);
  await switchOff();
  expect((await status(4201)).body.data.leverage_status_id).toBe('1');
});

test.each([
  ['a demo account without positions', 'partner@qiva.test', '800103', 200],
  ['a demo account with a position', LIVE, '800102', 400],
  ['a live account', LIVE, '700202', 400],
])('the top-up of %s', async (_name, email, account, status) => {
  const { api } = await signIn(email);
  const reply = await api('POST', '/v3/demo/top-up', { account, initial_deposit: 5000, ip_address: '' });
  expect(reply.status).toBe(status);
});

test('a dormant account is active again once its link was used and the back office has decided', async () => {
  const { api } = await signIn('partner@qiva.test');
  const verify = () =>
    api('POST', '/v3/live/storage-reactivation-verification', { key_code: '123456', account: '700302' });
  const status = async () => (await api('GET', '/v3/live/list?limit=-1')).body.data[1].status_code;

  await call('PUT', '/control/backoffice', { held: true });
  expect((await verify()).status).toBe(400);
  await api('POST', '/v3/live/storage-reactivation', { live_id: 4302, alias: '', alias_type: '' });
  expect((await verify()).status).toBe(200);
  expect(await status()).toBe('inactive');
  await call('PUT', '/control/backoffice', { held: false });
  expect(await status()).toBe('active');
});
