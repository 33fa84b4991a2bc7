import { withBroker } from '../../testing';

const { signIn } = withBroker();

test('a form is saved whole or not at all', async () => {
  const { api } = await signIn('live@qiva.test');
  const save = async (values: object) => (await api('POST', '/v3/profile/profile-update', values)).status;
  const contact = {
    emergency_name: 'Wati',
    emergency_phone: '081211112222',
    emergency_address: '-',
    emergency_relation: 'Adik',
  };
  expect([await save(contact), await save({ ...contact, emergency_zip: '40131' })]).toEqual([400, 200]);
  expect((await api('GET', '/v3/profile/profile-update-attributes')).body.data.attributes).toMatchObject({
    emergency_name: { value: 'Wati' },
    emergency_address: { value: null },
  });
  const [{ id }] = (await api('GET', '/v3/live/list?limit=-1')).body.data;
  const account = (await api('GET', `/v3/live/view?live_id=${id}`)).body.data;
  expect(account).toMatchObject({
    emergency_contact: { emergency_name: 'Wati' },
    client_profile: { marital_type: 'Menikah' },
  });
});

test('a changed address is in the next application and in the referral form, beside what they knew', async () => {
  const { api } = await signIn('live@qiva.test');
  const read = async (path: string) => (await api('GET', path)).body.data;
  const stored = (await read('/v3/profile/profile-update-attributes')).attributes;
  const own = Object.keys(stored).filter((name) =>
    /^(personal_(?!purpose|invest|is_)|email|zip_code)/.test(name),
  );
  const form = Object.fromEntries(own.map((name) => [name, stored[name].value ?? '-']));
  const address = 'Jl. Dago No. 12';
  await api('POST', '/v3/profile/profile-update', { ...form, personal_domisili: address });
  expect((await read('/v3/ekyc/account-review')).data_identity).toMatchObject({ address });
  expect(await read('/v3/referral/referral-submission-attributes')).toMatchObject({
    domisili_address: { value: address },
    domisili_kelurahan_id: { value: 1020102 },
    npwp_no: { value: '09.254.294.3-407.000' },
  });
});

test('the client’s own number is no emergency number', async () => {
  const { api } = await signIn('live@qiva.test');
  const { status } = await api('POST', '/v3/ekyc/validate-emergency-phone-number', {
    phone_number: '081345678901',
  });
  expect(status).toBe(400);
});
