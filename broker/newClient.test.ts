import { withBroker } from './testing';

const { call, signIn } = withBroker();

const PERIOD = 'start_date=2020/1/01&end_date=2099/12/31&page=1';

it('begins every history of a new client with the account', async () => {
  const person = { name: 'Andi', email: 'andi@qiva.test' };
  const post = async (path: string, fields: object = {}) => (await call('POST', `/api${path}`, fields)).body;
  const { data } = await post(`/registration/generate-api-token?email=${person.email}&name=${person.name}`);
  const token = data.data;
  const password = { password: 'Rahasia#99', confirm_password: 'Rahasia#99' };
  await post('/v3/registration/register', {
    ...{ ...person, ...password, token },
    ...{ phone: '0812345678901', alias: '', platform: 'app' },
  });
  await post('/v3/registration/verify-otp', { ...person, token, otp_key: '123456' });
  await call('PATCH', `/control/users/${person.email}`, { accounts: { 700600: {}, 700601: {} } });

  const { api } = await signIn(person.email);
  const read = async (path: string) => (await api('GET', path)).body.data;
  for (const list of [
    '/v3/withdrawal/list',
    '/v3/deposit/list',
    '/v3/request/overbook',
    '/v3/request/bank-account-request',
    '/v3/profile/profile-bank-list',
    '/v3/ticket/my-ticket',
    `/v3/loyalty/redeem-transaction-list?${PERIOD}`,
  ])
    expect([list, await read(list)]).toEqual([list, []]);
  expect(await read(`/v3/loyalty/reward-point-transaction-list?${PERIOD}`)).toHaveLength(1);
  expect(
    (await read('/v3/e-wallet/list?live_id=700600')).flatMap(
      (provider: { linked_ewallets: object[] }) => provider.linked_ewallets,
    ),
  ).toEqual([]);
  for (const type of ['account', 'transaction', 'update'])
    expect(await read(`/v3/notifications/lists?mode=mobile&type=${type}&page=1`)).toMatchObject({
      yesterday: [],
      older: [],
    });
});
