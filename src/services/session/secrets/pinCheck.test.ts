import type { Fields } from '@/model/api';
import { secrets } from '@/platform/security/secrets';
import { failureText, redirectTarget } from '@/pure/signInFailure';
import { removeAccessTokenObj } from '@/services/storedSession/tokens';
import { advanceTime, type Answer, resetApp, serve, signedIn, watch } from '@/services/testing';
import { store } from '@/store';
import { setAppSessionId } from '@/store/general';
import { decipher, publicKey, renewKey } from '../../../../broker/credentials';
import { verifyPinData } from './pinCheck';
import { handlePublicKey } from './serverKey';

const NEW_KEY = { status: 0, errors: { redirect_to: 'REQUEST_PUBLIC_KEY', message: { id: 'Kunci baru' } } };

/** Decrypts what it is sent as the broker does, and replies with `answer` when that succeeds. */
const play = (answer: Answer = [200, { status: 1, data: { access_token: 'new' } }]) => {
  const records: (Fields | undefined)[] = [];
  const calls = serve(async (path, { body }) => {
    if (path.endsWith('public-key')) return [200, { data: { keys: [{ key: await publicKey() }] } }];
    const record = await decipher((body as Fields).credentials);
    records.push(record);
    return record ? answer : [400, NEW_KEY];
  });
  return { records, paths: () => calls.map(({ address }) => address.split('/').pop()) };
};

beforeEach(async () => {
  resetApp();
  store.dispatch(setAppSessionId('installation'));
  await signedIn();
});

test.each([
  ['LOGIN', { pin: '246810' }, {}, ['pin', 'api_source', 'ip_address', 'random_uuid']],
  [
    'CHECK_PASSWORD',
    { password: 'Rahasia#34' },
    { pin: '1' },
    ['api_source', 'ip_address', 'random_uuid', 'password'],
  ],
  ['WITHDRAWAL', { pin: '246810' }, { amount: 50, ip_address: 'x' }, ['pin', 'amount']],
  ['OVERBOOK', { password: 'Rahasia#34' }, { amount: 50 }, ['amount', 'password']],
] as const)('%s proves %j with the fields that belong to it', async (event, secret, fields, own) => {
  const { records } = play();
  await handlePublicKey();
  const check = await verifyPinData(event, secret, fields);
  const common = ['timestamp', 'event_type', 'device_type', 'user_agent'];
  expect(Object.keys(records[0]!).sort()).toEqual([...common, ...own].sort());
  expect(records[0]).toMatchObject({ ...secret, event_type: event });
  expect(check?.proof).toEqual({ credentials: expect.any(String), refresh_token: 'refresh' });
  expect(check?.tokens).toEqual(event === 'LOGIN' ? { access_token: 'new' } : undefined);
});

test('is stamped by the server’s clock, since the device’s may be wrong', async () => {
  const { records } = play();
  await handlePublicKey();
  jest.spyOn(Headers.prototype, 'get').mockReturnValue('Wed, 31 Jan 2024 20:00:00 GMT');
  await verifyPinData('LOGIN', { pin: '1' });
  await verifyPinData('LOGIN', { pin: '246810' });
  jest.restoreAllMocks();
  expect(Number(records[1]!.timestamp) - Date.UTC(2024, 0, 31, 20) / 1000).toBeLessThan(5);
});

test('goes on with the new key when the server renews its own in mid-session', async () => {
  const { records, paths } = play();
  await handlePublicKey();
  renewKey();
  const check = await verifyPinData('LOGIN', { pin: '246810' });
  expect(check?.tokens).toEqual({ access_token: 'new' });
  expect(records).toMatchObject([undefined, { pin: '246810' }]);
  expect(paths()).toEqual(['public-key', 'verify-pin', 'public-key', 'verify-pin']);
});

test('asks for a new key once, and then says what the server said', async () => {
  const { paths } = play([400, NEW_KEY]);
  const failure = await verifyPinData('LOGIN', { pin: '246810' }).catch((reason) => reason);
  expect(failure).toMatchObject({ type: 'VERIFY_PIN', status: 400 });
  expect(failureText(failure)).toBe('Kunci baru');
  expect(paths()).toEqual(['verify-pin', 'public-key', 'verify-pin']);
});

test.each<[string, Answer, string]>([
  ['a refusal under a success', [200, { status: 0, errors: { message: { id: 'PIN salah' } } }], 'PIN salah'],
  ['no connection', 'unreachable', 'Mohon periksa kembali koneksi Anda atau coba lagi.'],
])('%s is a failure', async (_name, answer, text) => {
  play(answer);
  await handlePublicKey();
  const failure = await verifyPinData('WITHDRAWAL', { pin: '1' }).catch((reason) => reason);
  expect(failure.type).toBe('VERIFY_PIN');
  expect(failureText(failure)).toBe(text);
});

test('without tokens only the sign-in page helps', async () => {
  const { paths } = play();
  await removeAccessTokenObj();
  expect(redirectTarget(await verifyPinData('LOGIN', { pin: '1' }).catch((reason) => reason))).toBe(
    'LOGIN_PAGE',
  );
  expect(paths()).toEqual([]);
});

test('a storage that can’t be read just now ends no session', async () => {
  play();
  jest.spyOn(secrets, 'get').mockRejectedValueOnce(new Error('Locked'));
  const failure = await verifyPinData('WITHDRAWAL', { pin: '1' }).catch((reason) => reason);
  expect([failure.type, redirectTarget(failure)]).toEqual(['VERIFY_PIN', '']);
});

test('a server that never answers is told by a notice alone', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  serve(() => 'silent');
  const check = watch(verifyPinData('LOGIN', { pin: '1' }));
  await advanceTime(60_000);
  expect(failureText(check.failure)).toBe('');
  expect(store.getState().generalReducer).toMatchObject({
    networkBottomSheet: { visible: true },
    screenLoader: { visible: false },
  });
});
