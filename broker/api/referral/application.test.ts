import { withBroker } from '../../testing';
import { AGREEMENTS } from './agreements';

const { call, signIn, origin } = withBroker();

const photo = new File(['photo'], 'file.jpg', { type: 'image/jpeg' });
const FORM = {
  first_name: 'Budi',
  email: 'live@qiva.test',
  mobile_phone: '081345678901',
  gender_id: '1',
  place_of_birth: 'Bandung',
  date_of_birth: '1986-04-17',
  npwp_no: '000000000000000',
  domisili_country_id: '102',
  domisili_address: 'Orchard Road 1',
  domisili_zip_code: '238823',
  nationality_type_id: '1',
  identity_type_id: '1',
  identity_no: '3273011704860003',
  client_profile_bank_account_list: '101022',
  client_profile_bank_id: '101022',
  alias_link: 'budi77',
  file_upload_identity: photo,
};

const applicant = async (agreements = AGREEMENTS) => {
  const { api, tokens } = await signIn('live@qiva.test');
  for (const { agreement_code } of agreements)
    await api('POST', '/v3/referral/referral-submission-agreement', { agreement_code, is_agree: 1 });
  const upload = async (path: string, fields: Record<string, string | File>) => {
    const body = new FormData();
    for (const [name, value] of Object.entries(fields)) body.append(name, value);
    const headers = { 'X-Access-Token': tokens.access_token! };
    return (await fetch(`${origin()}/api/v3${path}`, { method: 'POST', headers, body })).status;
  };
  const decide = async () => {
    await call('PUT', '/control/backoffice', { held: false });
    return (await api('GET', '/v3/referral/my-referral')).body.data;
  };
  const apply = (change = {}) => upload('/referral/referral-submission', { ...FORM, ...change });
  return { api, upload, apply, decide };
};

test('an application is taken once, and its account then receives the commission', async () => {
  const { api, apply, decide } = await applicant();
  expect([await apply(), await apply()]).toEqual([200, 400]);
  expect((await decide()).process_status).toBe('active');
  const banks = (await api('GET', '/v3/profile/profile-bank-list')).body.data;
  expect(banks).toMatchObject([{ is_commission: 0 }, { is_commission: 1 }, { is_commission: 0 }]);
});

test.each([
  ['a taken alias', { alias_link: 'Siti' }],
  ['Indonesia without its regions', { domisili_country_id: '101' }],
  [
    'another client’s account',
    { client_profile_bank_account_list: '101031', client_profile_bank_id: '101031' },
  ],
  ['a photo that is only a text', { file_upload_identity: 'photo' }],
])('refuses %s', async (_case, change) => {
  expect(await (await applicant()).apply(change)).toBe(400);
});

test('refuses an application before all consents', async () => {
  expect(await (await applicant(AGREEMENTS.slice(1))).apply()).toBe(400);
});

test('a minor is rejected, with the reason', async () => {
  const { apply, decide } = await applicant();
  await apply({ date_of_birth: `${new Date().getFullYear() - 10}-01-01` });
  expect(await decide()).toMatchObject({
    process_status: 'rejected',
    reject_reason_type_name: expect.stringContaining('18 tahun'),
  });
});

test('a tax number without its photo waits for that photo', async () => {
  const { apply, upload, decide } = await applicant();
  await apply({ npwp_no: '092542943407000' });
  expect((await decide()).process_status).toBe('progress');

  const request = { email: 'live@qiva.test', documents: ['file_upload_npwp'] };
  const { id, feedback_data } = (await call('POST', '/control/referral-feedback', request)).body;
  const { pending_fields: _, ...ids } = feedback_data;
  const answer = (photos: object) => upload(`/notifications/feedback-store?id=${id}`, { ...ids, ...photos });
  expect([await answer({}), await answer({ file_upload_npwp: photo })]).toEqual([400, 200]);
  expect((await decide()).process_status).toBe('active');
});

test('a referred client is asked for consent until there is an answer', async () => {
  const { api } = await signIn('live@qiva.test');
  const isAsked = async () =>
    (await api('GET', '/v3/referral/check-popup?account=700201')).body.data.is_show_popup;
  expect(await isAsked()).toBe(false);
  await call('PATCH', '/control/users/live@qiva.test', {
    accounts: { 700201: { flags: { is_under_referral: true } } },
  });
  expect(await isAsked()).toBe(true);
  await api('POST', '/v3/client-settings/toggle-referral-data-submit', { account: '700201', is_agree: 0 });
  expect(await isAsked()).toBe(false);
});
