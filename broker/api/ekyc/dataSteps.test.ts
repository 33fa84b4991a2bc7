import { mapAttributesToForm } from '@/pure/forms';
import { LOGINS } from '../../fixtures/logins';
import { withBroker } from '../../testing';
import { FORMS } from './forms';

const { signIn, origin } = withBroker();
const START = { transaction_type_id: 2, nationality_type_id: 1, password: 'Rahasia#2026' };

const clientOf = async (email: string) => {
  const { api, tokens } = await signIn(email);
  const stored = async (form: string) =>
    mapAttributesToForm((await api('GET', `/v3/ekyc/${form}-attributes`)).body.data.attributes);
  /** Submits the stored answers with a change. The identity forms leave out null. */
  const send = async (form: string, change = {}) => {
    const values = Object.entries({ ...(await stored(form)), ...change });
    const body = Object.fromEntries(values.filter(([, value]) => value !== null || !form.endsWith('cdd')));
    return (await api('POST', `/v3/ekyc/${form}-store`, body)).body;
  };
  return { api, tokens, stored, send };
};

test("every form takes a live client's answers back as they came", async () => {
  const { send } = await clientOf(LOGINS.live.email);
  for (const form of Object.keys(FORMS))
    expect([form, await send(form)]).toMatchObject([form, { status: 1 }]);
});

test.each([
  ['standard-cdd', 'identity_no', '123'],
  ['standard-cdd', 'kabupaten_id', 201],
  ['standard-cdd', 'date_of_birth', `${new Date().getFullYear() - 19}-01-01`],
  ['data-pribadi', 'relation_name', null],
  ['profile-emergency', 'emergency_phone', '081345678901'],
  ['profile-bank', 'bank_id', 99],
])('%s refuses %s as %p, and keeps what it had', async (form, attribute, value) => {
  const { send, stored } = await clientOf(LOGINS.live.email);
  const before = await stored(form);
  expect((await send(form, { [attribute]: value })).errors).toMatchObject([{ attribute }]);
  expect(await stored(form)).toEqual(before);
});

test('an application is started before its steps, and keeps them when it is started again', async () => {
  const { api, send, stored } = await clientOf(LOGINS.demo.email);
  const wealth = { wealth_house_location: 'Bandung', wealth_total: 5_000_000 };
  expect(await send('profile-income', wealth)).toMatchObject({ status: 0 });
  await api('POST', '/v3/ekyc/account-store', START);
  await send('profile-income', wealth);
  const { body } = await api('POST', '/v3/ekyc/account-store', { ...START, transaction_type_id: 1 });
  expect(body.data.detail).toEqual({ info_type_account: 'simple_cdd', is_second_account: false });
  expect(await stored('profile-income')).toMatchObject(wealth);
});

test("an identity card's photo doesn't count as a passport's", async () => {
  const { api, tokens, stored } = await clientOf(LOGINS.demo.email);
  const body = new FormData();
  body.set('document_identity', new File(['jpeg'], 'ktp.jpg', { type: 'image/jpeg' }));
  await api('POST', '/v3/ekyc/account-store', START);
  const headers = { 'X-Access-Token': tokens.access_token! };
  await fetch(`${origin()}/api/v3/ekyc/upload-store`, { method: 'POST', headers, body });
  expect((await stored('upload')).document_identity).not.toBe('');
  await api('POST', '/v3/ekyc/account-store', { ...START, nationality_type_id: 2 });
  expect((await stored('upload')).document_identity).toBe('');
});

test('an applicant without a birth date is asked for the documents of an adult', async () => {
  const { api } = await clientOf(LOGINS.demo.email);
  expect((await api('GET', '/v3/live/step1e')).body.data.is_age_under_21).toBe(false);
});

test("another client's phone number is refused", async () => {
  const { api } = await clientOf(LOGINS.demo.email);
  const check = async (phone_number: string) =>
    (await api('POST', '/v3/ekyc/check-phone-number', { phone_number })).status;
  expect([await check('081234567890'), await check('081345678901')]).toEqual([200, 400]);
});
