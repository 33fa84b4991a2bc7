import { withBroker } from '../../testing';

const { call } = withBroker();
const api = (path: string, fields: object = {}) => call('POST', `/api${path}`, fields);

const applicant = { name: 'Andi', email: 'andi@qiva.test' };
const person = { ...applicant, phone: '0812345678901', alias: '', platform: 'app' };
const passwords = { password: 'Rahasia#99', confirm_password: 'Rahasia#99' };

const canSignIn = async (username: string, password: string) =>
  (await api('/v3/auth/authorize', { username, password, api_source: 'app', ip_address: '' })).status === 200;

it('makes a demo account for a new client once the code is confirmed', async () => {
  const address = `/registration/generate-api-token?email=${person.email}&name=${person.name}`;
  const token = (await api(address)).body.data.data;
  expect(
    (await api('/v3/registration/register', { ...person, ...passwords, token })).body.data.data,
  ).toMatchObject({
    email: person.email,
    mobile_phone_masking: '6281****8901',
  });
  const wrong = await api('/v3/registration/verify-otp', { ...applicant, token, otp_key: '000000' });
  expect(wrong).toMatchObject({ status: 400, body: { errors: { attribute: 'otp_key' } } });
  expect(await canSignIn(person.email, passwords.password)).toBe(false);

  await api('/v3/registration/verify-otp', { ...applicant, token, otp_key: '123456' });
  expect(await canSignIn(person.email, passwords.password)).toBe(true);
  const { body } = await call('POST', '/control/sessions', { email: person.email });
  expect(body.user.demo_accounts).toMatchObject([{ portofolio_info: { balance: 10_000 } }]);
});

it.each([
  [{ alias: 'NOBODY' }, 'Invalid referral code'],
  [{ password: 'short' }, 'Password belum memenuhi syarat: Minimal 8 karakter.'],
  [{ phone: '0212345678' }, 'Nomor handphone tidak valid. Contoh: 081234567890.'],
  [{ phone: '081345678901' }, 'Nomor handphone sudah terdaftar. Gunakan nomor lain.'],
  [{ email: 'live@qiva.test' }, 'Email sudah terdaftar. Silakan login atau gunakan email lain.'],
])('refuses a registration with %p', async (fields, text) => {
  const email = 'email' in fields ? fields.email : person.email;
  const token = (await api(`/registration/generate-api-token?email=${email}&name=Andi`)).body.data.data;
  const { status, body } = await api('/v3/registration/register', {
    ...person,
    ...passwords,
    token,
    ...fields,
  });
  expect([status, body.errors.message.id]).toEqual([400, text]);
});

it('asks for the e-mail when the forgotten-password form comes empty', async () => {
  const { body } = await api('/v3/site/forget-password-store', { email: '' });
  expect(body.errors.message.id).toBe('Email harus diisi.');
});

it('gives a client who forgot the password a new one', async () => {
  await api('/v3/site/forget-password-store', { email: 'demo@qiva.test' });
  const fields = { key_code: '123456', new_password: 'Rahasia#99', new_password_confirm: 'Rahasia#99' };
  expect(
    (await api('/v3/site/forget-password-check-key-code', { key_code: '123456' })).body.data.phone_number,
  ).toBe('6281****7890');
  expect((await api('/v3/site/save-password-store', { ...fields, otp_code: '1' })).status).toBe(400);
  await api('/v3/site/save-password-store', { ...fields, otp_code: '123456' });
  expect(await canSignIn('demo@qiva.test', 'Rahasia#99')).toBe(true);
  expect(await canSignIn('demo@qiva.test', 'Rahasia#12')).toBe(false);
});
