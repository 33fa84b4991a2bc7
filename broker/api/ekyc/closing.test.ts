import { mapAttributesToForm } from '@/pure/forms';
import { LOGINS } from '../../fixtures/logins';
import { withBroker } from '../../testing';

const { call, signIn, origin } = withBroker();

const SAVE = { registration_via: 'mobile', hutk: '', ipAddress: '', pageUrl: '', pageName: '' };
const CONSENT = { is_agree: 1, is_agree_referral: 1, case_dispute_id: 2 };
const OPENING = { transaction_type_id: 2, nationality_type_id: 1, password: 'Rahasia#2026' };
const IDS = { live_id: 4501, process_id: 4501 };

const start = async (email: string) => {
  await call('PUT', '/control/backoffice', { held: true });
  const session = await signIn(email);
  await session.api('POST', '/v3/ekyc/account-store', OPENING);
  return session;
};

/** Skips the data steps: the live client's answers and photos are already stored. */
const finished = async () => {
  const session = await start(LOGINS.live.email);
  await session.api('POST', '/v3/ekyc/agreement-store-all', CONSENT);
  await session.api('POST', '/v3/ekyc/save-account', SAVE);
  await session.api('GET', '/v3/ekyc/finish?type_page=full_cdd&live_id=4501');
  const statuses = async () =>
    (await session.api('GET', '/v3/live/list')).body.data.map(
      (entry: { status_code: string }) => entry.status_code,
    );
  return { ...session, statuses };
};
const decide = () => call('PUT', '/control/backoffice', { held: false });

it.each([
  ['demo', 'Foto dokumen Anda belum lengkap.'],
  ['live', 'Anda perlu menyetujui perjanjian terlebih dahulu.'],
] as const)('saves no account for the %s client before all is there', async (client, text) => {
  const { api } = await start(LOGINS[client].email);
  expect((await api('POST', '/v3/ekyc/save-account', SAVE)).body.errors.message.id).toBe(text);
});

it('opens one account however often it is saved and finished, and approves it after the call', async () => {
  const { api, statuses } = await finished();
  await api('POST', '/v3/ekyc/agreement-store-all', CONSENT);
  expect((await api('POST', '/v3/ekyc/save-account', SAVE)).body.data.data).toEqual(IDS);
  await api('GET', '/v3/ekyc/finish?type_page=full_cdd&live_id=4501');
  await decide();
  expect(await statuses()).toEqual(['active', 'active', 'process']);

  const { call_sid } = (await api('POST', '/v3/ekyc/call-now', IDS)).body.data;
  const phone = async () =>
    (await api('GET', `/v3/ekyc/call-status?call_sid=${call_sid}`)).body.data.phone_status;
  expect(await phone()).toBe('in-progress');
  await decide();
  expect(await phone()).toBe('completed');
  expect(await statuses()).toEqual(['active', 'active', 'active']);
});

it('leads back to the call until it has taken place', async () => {
  const { api } = await finished();
  const inbox = async () =>
    (await api('GET', '/v3/notifications/lists?mode=mobile&type=account&page=1')).body.data.today;
  const mayCall = async () =>
    (await api('GET', '/v3/live/list?search[account]=700501')).body.data[0].buttons.schedule_call_data
      .is_allow_schedule_call;
  const refusal = async () =>
    (await api('POST', '/v3/ekyc/account-store', OPENING)).body.errors?.description.id;

  expect((await inbox())[0].message).toContain('href="callme?account=700501"');
  expect(await mayCall()).toBe(true);
  expect(await refusal()).toContain('verifikasi melalui telepon');
  await api('POST', '/v3/ekyc/call-now', IDS);
  expect(await mayCall()).toBe(false);
  expect(await refusal()).toContain('sedang menghubungi Anda');
  await decide();
  expect(await refusal()).toBeUndefined();
});

it('books only an hour that it offers', async () => {
  const { api } = await finished();
  const date = (await api('GET', '/v3/ekyc/call-attributes?live_id=4501')).body.data[4501].call_data
    .schedule_date_list[2];
  const hours = (await api('POST', '/v3/ekyc/check-time-call-later', { schedule_date: date })).body.data;
  expect(hours).toMatchObject({ '10:00': { is_hidden_time: false }, '12:00': { is_hidden_time: true } });
  const book = async (time: string) =>
    (await api('POST', '/v3/ekyc/call-later', { ...IDS, date, time })).status;
  expect([await book(''), await book('12:00'), await book('10:00')]).toEqual([400, 400, 200]);
});

it('keeps the phone number, the address and the described job of an approved application', async () => {
  const { api } = await start(LOGINS.live.email);
  const { attributes } = (await api('GET', '/v3/ekyc/standard-cdd-attributes')).body.data;
  const moved = { mobile_phone_number: '081299998888', address: 'Jl. Dago No. 12' };
  const job = { job_type_id: 7, job_type_description: 'Pelukis' };
  await api('POST', '/v3/ekyc/standard-cdd-store', { ...mapAttributesToForm(attributes), ...moved, ...job });
  await api('POST', '/v3/ekyc/agreement-store-all', CONSENT);
  await api('POST', '/v3/ekyc/save-account', SAVE);
  await api('GET', '/v3/ekyc/finish?type_page=full_cdd&live_id=4501');
  await api('POST', '/v3/ekyc/call-now', IDS);
  await decide();
  expect((await api('GET', '/v3/data/get-data?type=initial_data')).body.data.personal_info).toMatchObject({
    mobile_phone: '6281299998888',
    address: 'Jl. Dago No. 12',
  });
  expect((await api('GET', '/v3/profile/profile-update-attributes')).body.data.attributes).toMatchObject({
    job_type: { value: 7 },
    job_type_desc: { value: 'Pelukis' },
  });
});

it('upgrades a client who has changed jobs in the profile', async () => {
  await call('PATCH', `/control/users/${LOGINS.live.email}`, { accounts: { 700201: null, 700202: null } });
  const { api } = await signIn(LOGINS.live.email);
  await api('POST', '/v3/ekyc/account-store', { ...OPENING, transaction_type_id: 1 });
  await api('POST', '/v3/ekyc/agreement-store-all', { is_agree: 1, is_agree_referral: 1 });
  await api('POST', '/v3/ekyc/save-account', SAVE);
  await api('GET', '/v3/ekyc/finish?type_page=simple_cdd&live_id=4501');
  const { attributes } = (await api('GET', '/v3/profile/profile-update-attributes')).body.data;
  const job = Object.keys(attributes).filter((name) => name.startsWith('job_'));
  const form = Object.fromEntries(job.map((name) => [name, attributes[name].value ?? '-']));
  expect((await api('POST', '/v3/profile/profile-update', { ...form, job_type: 7 })).status).toBe(200);
  expect((await api('GET', '/v3/ekyc/finish?type_page=upgrade_cdd&live_id=4501')).status).toBe(200);
});

const PHOTO = new File(['jpeg'], 'photo.jpg', { type: 'image/jpeg' });
const BANK = {
  bank_id: '2',
  bank_account_type_id: '1',
  bank_currency_id: '1',
  bank_account_no: '1234567890',
  bank_account_name: 'Budi Santoso',
  bank_branch: 'Dago',
};

it.each([
  ['photos', ['document_photo'], { document_photo: PHOTO }],
  ['bank data', undefined, BANK],
])('approves nothing until the %s of a feedback have come', async (_name, documents, fields) => {
  const { api, tokens, statuses } = await finished();
  const asked = (await call('POST', '/control/feedback', { email: LOGINS.live.email, documents })).body;
  await api('POST', '/v3/ekyc/call-now', IDS);
  await decide();
  expect((await statuses()).at(-1)).toBe('process');

  const send = async (answer: object) => {
    const body = new FormData();
    const { nationality_type_id: _nationality, ...ids } = asked.feedback_data;
    for (const [name, value] of Object.entries({ ...ids, ...answer })) body.append(name, value as string);
    const headers = { 'X-Access-Token': tokens.access_token! };
    const address = `${origin()}/api/v3/notifications/feedback-store?id=${asked.id}`;
    return (await fetch(address, { method: 'POST', headers, body })).status;
  };
  expect([await send({}), await send(fields), await send(fields)]).toEqual([400, 200, 400]);
  await decide();
  expect((await statuses()).at(-1)).toBe('active');
});
