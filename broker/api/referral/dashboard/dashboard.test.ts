import { withBroker } from '../../../testing';

const broker = withBroker();
const signIn = async (email = 'partner@qiva.test') => {
  const { api } = await broker.signIn(email);
  return {
    get: async (path: string) => (await api('GET', `/v3/referral/${path}`)).body,
    post: async (path: string, fields: object) => (await api('POST', `/v3/referral/${path}`, fields)).body,
  };
};
const EVER = 'start_date=2000-01-01&end_date=2100-01-01';

it('sorts and searches over all pages', async () => {
  const { get } = await signIn();
  const pages = [await get('my-clients?order=total_lot'), await get('my-clients?order=total_lot&page=2')];
  const lots: number[] = pages.flatMap(({ data }) => data).map(({ total_lot }) => total_lot);
  expect(lots).toHaveLength(pages[0].totalCount);
  expect(lots).toEqual([...lots].sort((a, b) => b - a));
  expect(await get('my-leads?order=email&search_query=HENDRA')).toMatchObject({
    totalCount: 1,
    data: [{ first_name: 'Hendra Wijaya' }],
  });
});

it('shows trades only once the client has agreed', async () => {
  await broker.call('PUT', '/control/backoffice', { held: true });
  const { get, post } = await signIn();
  const history = () => get(`live-account-trade-history?${EVER}&account=710403`);
  await post('referral-send-email-agreement', { account: '710403' });
  expect((await history()).status).toBe(0);
  await broker.call('PUT', '/control/backoffice', { held: false });
  expect((await history()).data).toHaveLength(10);
});

it("saves a lead's markup and take, or neither", async () => {
  const { get, post } = await signIn();
  const path = 'set-markup-lead-commission-percentage';
  const save = (commission_percentage_take: string, markup_commission: string) =>
    post(path, { contact_id: 8215, commission_percentage_take, markup_commission });
  await save('12.5', '0');
  expect([(await save('101', '5')).status, (await save('30', '7')).status]).toEqual([0, 0]);
  expect((await get(`${path}-attributes?contact_id=8215`)).data).toMatchObject({
    commission_percentage_take: 12.5,
    markup_commission: 0,
  });
});

test.each([
  ['sitibaru', 'sitibaru'],
  ['QIVA01', 'siti'],
  ['a/b', 'siti'],
])('after the alias %s the links end in %s', async (alias_link, ending) => {
  const { get, post } = await signIn();
  await post('update-alias', { client_id: 10_103, alias_link });
  expect((await get('my-links')).data[0].url).toBe(`${broker.origin()}/site/demo/r/${ending}`);
});

it("keeps a partner's clients from everybody else", async () => {
  const { get } = await signIn('live@qiva.test');
  expect((await get('my-links')).errors.message.id).toBe('Referral not active');
  expect((await get(`my-commission?${EVER}`)).data).toEqual([]);
  expect((await get('live-account-trade-summary?account=710401')).status).toBe(0);
});

const register = async (name: string, alias: string) => {
  const person = { name, email: `${name.toLowerCase()}@qiva.test` };
  const post = async (path: string, fields: object = {}) =>
    (await broker.call('POST', `/api${path}`, fields)).body;
  const { data } = await post(`/registration/generate-api-token?email=${person.email}&name=${name}`);
  const password = { password: 'Rahasia#99', confirm_password: 'Rahasia#99' };
  const phone = '0812345678901';
  const form = { ...person, ...password, token: data.data, phone, alias, platform: 'app' };
  const { status } = await post('/v3/registration/register', form);
  await post('/v3/registration/verify-otp', { ...person, token: data.data, otp_key: '123456' });
  return status;
};

it("lists whoever registers with a new partner's code, and nobody else", async () => {
  const user = { referral: { process_status: 'active' } };
  await broker.call('PATCH', '/control/users/live@qiva.test', { user });
  const { get, post } = await signIn('live@qiva.test');
  expect(await register('Andi', 'budi77')).toBe(0);
  await post('update-alias', { client_id: 10_102, alias_link: 'budi77' });
  expect(await register('Andi', 'BUDI77')).toBe(1);
  expect(await get('my-leads?order=email')).toMatchObject({ totalCount: 1, data: [{ first_name: 'Andi' }] });

  const read = async (url: string, init?: RequestInit) => (await fetch(url, init)).text();
  const [{ url }] = (await get('my-links')).data;
  expect(await read(url)).toContain('/links/signup?type=referral&#38;sales_code=budi77');
  const enter = (email: string, password: string) =>
    read(`${broker.origin()}/partners`, { method: 'POST', body: new URLSearchParams({ email, password }) });
  expect(await enter('live@qiva.test', 'Rahasia#34')).not.toContain('Bunga Lestari');
  expect(await enter('partner@qiva.test', 'Rahasia#56')).toContain('Bunga Lestari');
  expect(await enter('partner@qiva.test', 'Rahasia#34')).not.toContain('Bunga Lestari');
});

it("counts a client who opens a live account by a partner's link among the partner's clients", async () => {
  const { api } = await broker.signIn('live@qiva.test');
  const opening = { transaction_type_id: 3, nationality_type_id: 1, password: 'Rahasia#2026' };
  await api('POST', '/v3/ekyc/account-store', opening);
  const consent = { is_agree: 1, is_agree_referral: 1, case_dispute_id: 2 };
  await api('POST', '/v3/ekyc/agreement-store-all', consent);
  const source = { registration_via: 'app', hutk: '', ipAddress: '', pageUrl: '', pageName: '' };
  await api('POST', '/v3/ekyc/save-account?alias=SITI&alias_type=referral', source);
  await api('GET', '/v3/ekyc/finish?type_page=full_cdd&live_id=4501');
  const { get } = await signIn();
  expect((await get('my-clients?search_query=700501')).data).toMatchObject([
    { client_first_name: 'Budi Santoso', transaction_type_name: 'Pro', status_label: { code: 'process' } },
  ]);
});

it('reactivates a lapsed partner by the link in the mail', async () => {
  const user = { referral: { process_status: 'reactivation' } };
  await broker.call('PATCH', '/control/users/partner@qiva.test', { user });
  const { get, post } = await signIn();
  const follow = async (key_code: string) => {
    await post('reactivation-verification', { key_code });
    return (await get('my-referral')).data.process_status;
  };
  await post('reactivation-submit', { reactivation_type: 'same_sales' });
  expect([await follow('000000'), await follow('123456')]).toEqual(['reactivation', 'active']);
});

it('takes a confirmation without a key code only once the link has been checked', async () => {
  const user = { referral: { process_status: 'reactivation' } };
  await broker.call('PATCH', '/control/users/partner@qiva.test', { user });
  const { get, post } = await signIn();
  const follow = async (key_code: string) => {
    await post('reactivation-verification-check-keycode', { key_code });
    await post('reactivation-verification', {});
    return (await get('my-referral')).data.process_status;
  };
  await post('reactivation-submit', { reactivation_type: 'same_sales' });
  expect([await follow('000000'), await follow('123456')]).toEqual(['reactivation', 'active']);
});
