import { generateKeyPairSync, sign } from 'node:crypto';
import { rsaEncrypt } from '@/platform/security/cipher';
import { withBroker } from '../../testing';

jest.mock('@/platform/security/random', () => jest.requireActual('node:crypto'));

const { call, signIn } = withBroker();

const api = (path: string, fields: object) => call('POST', `/api${path}`, fields);
const source = { api_source: 'app', ip_address: '' };
const authorize = (username: string, password: string) =>
  api('/v3/auth/authorize', { username, password, ...source });
const exchange = (code: object) =>
  api('/v3/auth/accesstoken', {
    ...code,
    ...source,
    device_type: 'android',
    user_agent: '',
    random_uuid: '',
  });
const signInByMail = async (username: string, password: string) => {
  const { body } = await authorize(username, password);
  return exchange(body.data);
};

/** Encrypts a PIN or a password as the app does. */
const encipher = (record: object, key: string) =>
  rsaEncrypt(key, JSON.stringify({ timestamp: Math.floor(Date.now() / 1000), ...record }));
const publicKey = async () => (await call('GET', '/api/v3/client-pin/public-key')).body.data.keys[0].key;

it.each([
  ['demo@qiva.test', 'Rahasia#12', { is_force_set_pin: true, is_pin_already_exist: false }],
  ['live@qiva.test', 'Rahasia#34', { is_force_set_pin: false, is_pin_already_exist: true }],
])('exchanges the password of %s for tokens', async (email, password, flags) => {
  const { body } = await signInByMail(email, password);
  expect(body.data).toMatchObject({ access_token: expect.any(String), ...flags });
});

it('refuses a wrong password, and a code that was used before', async () => {
  const wrong = await authorize('live@qiva.test', 'Rahasia#12');
  expect(wrong.status).toBe(400);
  expect(wrong.body.errors.message.id).toBe('Email atau password yang Anda masukkan salah.');
  expect((await authorize('', '')).body).toEqual(wrong.body);

  const { body } = await authorize('live@qiva.test', 'Rahasia#34');
  expect((await exchange(body.data)).status).toBe(200);
  expect((await exchange(body.data)).status).toBe(400);
});

it('answers nobody without a live session, and says where to sign in again', async () => {
  const unknown = { status: 401, body: { errors: { redirect_to: 'LOGIN_PAGE' } } };
  expect(await call('GET', '/api/v3/site/profile')).toMatchObject(unknown);
  expect(await call('POST', '/gateway/api/v1/forward-call', { mode: 'price' })).toMatchObject(unknown);

  const { api: asClient, gateway } = await signIn('live@qiva.test');
  expect((await asClient('GET', '/v3/site/profile')).status).toBe(200);
  await call('DELETE', '/control/sessions/live@qiva.test');
  const ended = { status: 401, body: { errors: { redirect_to: 'LOGIN_PIN_PAGE' } } };
  expect(await asClient('GET', '/v3/site/profile')).toMatchObject(ended);
  expect(await gateway('price', { symbol: 'EURUSD' })).toMatchObject(ended);
});

it('forgets a session at the sign-out', async () => {
  const { api: asClient, tokens } = await signIn('live@qiva.test');
  await asClient('GET', '/v3/auth/logout');
  expect((await asClient('GET', '/v3/site/profile')).body.errors.redirect_to).toBe('LOGIN_PAGE');
  const refreshed = await api('/v3/auth/refreshtoken', { refresh_token: tokens.refresh_token });
  expect(refreshed.body.errors.redirect_to).toBe('LOGIN_PAGE');
});

describe('an encrypted PIN', () => {
  const check = async (record: object, key?: string) => {
    const { tokens } = await signIn('live@qiva.test');
    const credentials = encipher(
      { event_type: 'LOGIN', user_agent: 'x'.repeat(300), ...record },
      key ?? (await publicKey()),
    );
    const { refresh_token } = tokens;
    return api('/v3/client-pin/verify-pin', { credentials, refresh_token });
  };

  it('opens a session, and so does a password', async () => {
    for (const secret of [{ pin: '246810' }, { password: 'Rahasia#34' }]) {
      expect((await check(secret)).body.data).toMatchObject({ access_token: expect.any(String) });
    }
  });

  it('is refused when wrong, from the third time on with the way to the password', async () => {
    const answers = [await check({ pin: '1' }), await check({ pin: '2' }), await check({ pin: '3' })];
    expect(answers.map(({ status }) => status)).toEqual([400, 400, 400]);
    expect(answers.map(({ body }) => body.errors.redirect_to)).toEqual([
      undefined,
      undefined,
      'LOGIN_INPUT_PASSWORD_PAGE',
    ]);
  });

  it('asks for the new key once the server has one', async () => {
    const former = await publicKey();
    await call('POST', '/control/key');
    expect((await check({ pin: '246810' }, former)).body.errors.redirect_to).toBe('REQUEST_PUBLIC_KEY');
    expect((await check({ pin: '246810' })).status).toBe(200);
  });
});

it.each([
  [
    'allows the PIN of the device',
    'the right key',
    { is_valid_biometric: true, redirect_to: 'AUTOFILL_PIN' },
  ],
  ['refuses', 'another key', undefined],
])('%s when a fingerprint has signed with %s', async (_what, signer, data) => {
  const { refresh_token = '' } = (await signIn('live@qiva.test')).tokens;
  const [known, other] = [1, 2].map(() => generateKeyPairSync('ec', { namedCurve: 'P-256' }));
  const public_key = known!.publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  await api('/v3/client-pin/biometric-setup', { refresh_token, public_key, biometry_type: 'FaceID' });
  const { privateKey } = (signer === 'the right key' ? known : other)!;
  const signature = sign('sha256', Buffer.from(refresh_token), privateKey).toString('base64');
  const { body } = await api('/v3/client-pin/biometric-verify', {
    refresh_token,
    signature,
    biometry_type: 'FaceID',
    type: 'FaceID',
  });
  expect(body.data).toEqual(data);
});
