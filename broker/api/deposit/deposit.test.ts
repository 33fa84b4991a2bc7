import { withBroker } from '../../testing';

const { call, signIn, origin } = withBroker();
const via = { created_via: 'API-QIVA-MOBILE' };
const settleAll = () => call('PUT', '/control/backoffice', { held: false });
const post = (url: string, fields: Record<string, string>) =>
  fetch(url, { method: 'POST', body: new URLSearchParams(fields) });

const enter = async () => {
  const { api, gateway, tokens } = await signIn('live@qiva.test');
  return {
    api,
    tokens,
    balance: async () =>
      JSON.stringify((await gateway('user-info', {})).body).match(/"balance":"?([\d.]+)/)?.[1],
    newest: async () => (await api('GET', '/v3/deposit/list')).body.data[0],
    transfer: (fields: object) =>
      api('POST', '/v3/deposit/store', {
        live_id: 4201,
        from_bank_profile_id: 101021,
        amount: '1625000',
        currency_id: 1,
        type: 'bank',
        ...via,
        ...fields,
      }),
    charge: (amount: string, live_id = 4201) =>
      api('POST', '/v3/e-wallet/charge-submit', { live_id, ewallet_bank_id: 501, amount, ...via }),
  };
};

test('a manual transfer is credited once, after its proof', async () => {
  const { transfer, tokens, balance, newest } = await enter();
  const { id } = (await transfer({})).body.data.data;
  const upload = (name: string) => {
    const body = new FormData();
    body.append('id', id);
    body.append('attachment', new File(['photo'], name));
    const headers = { 'X-Access-Token': tokens.access_token! };
    return fetch(`${origin()}/api/v3/deposit/upload-bukti-transfer`, { method: 'POST', body, headers });
  };
  expect((await upload('proof.heic')).status).toBe(400);
  await settleAll();
  expect(await newest()).toMatchObject({ deposit_request_id: id, status_label: 'Menunggu' });
  await upload('proof.jpg');
  await upload('again.jpg');
  await settleAll();
  expect(Number(await balance())).toBe(25_500);
  expect((await newest()).status_id).toBe('2');
});

test.each([
  { amount: '' },
  { amount: '499999.99' },
  { currency_id: 148 },
  { live_id: 4301 },
  { from_bank_profile_id: 101031 },
])('a transfer with %j is refused', async (fields) => {
  expect((await (await enter()).transfer(fields)).status).toBe(400);
});

test("an account's first deposit is at least what its type's card says", async () => {
  await call('PATCH', '/control/users/live@qiva.test', { accounts: { 700201: { firstDeposit: 2_500_000 } } });
  const { api, transfer, charge } = await enter();
  const { accountlist, ...notes } = (await api('GET', '/v3/deposit/attributes')).body.data;
  const note = notes.deposit_confirmation_note_by_type_account[accountlist[0].deposit_manual_note_key.IDR];
  expect(note.id).toContain('IDR 2,500,000');
  expect([(await transfer({})).status, (await charge('1625000')).status]).toEqual([400, 400]);
  expect((await charge('2500000')).status).toBe(200);
  await settleAll();
});

test('what is paid into a virtual account reaches its trading account', async () => {
  const { api, balance } = await enter();
  const { data } = (await api('POST', '/v3/deposit/store-va', { bank_id: 99, live_id: 4201 })).body;
  await post(`${origin()}/site/deposit/bank/${data.virtual_account_number}`, { amount: '812500' });
  await settleAll();
  expect(Number(await balance())).toBe(25_450);
});

test('a checkout pays once, with its fee, and not after it was cancelled', async () => {
  const { api, charge, balance } = await enter();
  const confirm = async ({ actions }: { actions: Record<string, string> }) =>
    (await post(actions.mobile_web_checkout_url!, { answer: 'yes' })).url;
  const paid = (await charge('796250')).body.data;
  expect(await confirm(paid)).toContain('/site/re?d=ewallet_payment_result&s=1');
  await confirm(paid);

  const cancelled = (await charge('796250')).body.data;
  await api('POST', '/v3/e-wallet/charge-cancel-notification', {
    reference_no: cancelled.reference_no,
    ...via,
  });
  expect(await confirm(cancelled)).toContain('s=0');

  expect(Number(await balance())).toBe(25_449);
  expect((await api('GET', '/v3/e-wallet/list?live_id=4201')).body.data[0].linked_ewallets[0].balance).toBe(
    3_937_500,
  );
});

test.each([
  ['99999', 4201],
  ['4700000', 4201],
  ['200000', 4202],
])('a charge of %s for the account %s is refused', async (amount, liveId) => {
  expect((await (await enter()).charge(amount, liveId)).status).toBe(400);
});
