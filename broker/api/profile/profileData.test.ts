import type { FormAttribute } from '@/model/forms';
import { mapAttributesToForm } from '@/pure/forms';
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

test('a saved profile takes nothing from the application, and gives it what the client has changed', async () => {
  const { api } = await signIn('demo@qiva.test');
  const read = async (path: string) =>
    mapAttributesToForm((await api('GET', path)).body.data.attributes as FormAttribute[]);
  /** Sends the form "Data Pribadi" as the app does, with "-" for texts that a new client hasn't given yet. */
  const saveProfile = async (changes: object) => {
    const { attributes } = (await api('GET', '/v3/profile/profile-update-attributes')).body.data;
    const isChosen = /_(gender|identity_type|home_type|marital_type)$/;
    const form = Object.keys(attributes)
      .filter((name) => /^(personal_(?!purpose|invest|is_)|email|zip_code)/.test(name))
      .map((name) => [name, attributes[name].value ?? (isChosen.test(name) ? null : '-')]);
    const { status } = await api('POST', '/v3/profile/profile-update', {
      ...Object.fromEntries(form),
      ...changes,
    });
    expect(status).toBe(200);
  };
  const identity = {
    identity_no: '3273015704900007',
    mobile_phone_number: '081299998888',
    full_name: 'Dewi Lestari',
    date_of_birth: '1990-04-17',
    place_of_birth: 'Bandung',
    gender_id: 2,
    job_type_id: 2,
    address: 'Jl. Dago No. 12',
    country_id: 102,
    zip_code: '40135',
  };

  await saveProfile({ personal_gender: 1 });
  await api('POST', '/v3/ekyc/account-store', {
    transaction_type_id: 1,
    nationality_type_id: 1,
    password: 'Rahasia#2026',
  });
  expect(await read('/v3/ekyc/simple-cdd-attributes')).toMatchObject({ identity_type_id: 1, gender_id: 1 });
  expect((await api('POST', '/v3/ekyc/simple-cdd-store', identity)).body).toMatchObject({ status: 1 });
  await saveProfile({ personal_place_of_birth: 'Garut' });
  expect(await read('/v3/ekyc/simple-cdd-attributes')).toMatchObject({
    ...identity,
    identity_type_id: 1,
    place_of_birth: 'Garut',
  });
});

test('the client’s own number is no emergency number', async () => {
  const { api } = await signIn('live@qiva.test');
  const { status } = await api('POST', '/v3/ekyc/validate-emergency-phone-number', {
    phone_number: '081345678901',
  });
  expect(status).toBe(400);
});
