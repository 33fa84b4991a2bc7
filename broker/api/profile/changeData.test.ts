import { LOGINS } from '../../fixtures/logins';
import { withBroker } from '../../testing';

const { signIn } = withBroker();

test('each step of a new address needs the one before it', async () => {
  const { email, password } = LOGINS.live;
  const { api } = await signIn(email);
  const step = (name: string, body: object) => api('POST', `/v3/change-data-request/${name}`, body);
  const passes = async (name: string, body: object) => (await step(name, body)).status === 200;

  expect(await passes('request', { attribute_key: 'email', old_value: email })).toBe(false);
  await step('check-password', { password });
  expect(await passes('request', { attribute_key: 'email', old_value: 'lain@qiva.test' })).toBe(false);
  const { body } = await step('request', { attribute_key: 'email', old_value: email });
  const request_id = body.data.detail.id;

  const newAddress = { request_id, email: 'baru@qiva.test' };
  expect(await passes('check-email', newAddress)).toBe(false);
  await step('submit-first-otp', { request_id, otp_key: '123456' });
  expect(await passes('check-email', newAddress)).toBe(true);

  const secondCode = { request_id, verify_type: 'email', new_value: newAddress.email };
  expect(await passes('second-otp', secondCode)).toBe(false);
  await step('check-password', { password });
  expect(await passes('second-otp', { ...secondCode, new_value: email })).toBe(false);
  expect(await passes('second-otp', { ...secondCode, verify_type: 'sms' })).toBe(false);
  expect(await passes('second-otp', secondCode)).toBe(true);
  expect(await passes('submit-last-step', { request_id })).toBe(false);
});
