import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { secrets } from '@/platform/security/secrets';
import { trackMixpanelPage } from '@/services/analytics';
import { accessTokenSetter, getAccessTokenObj, storeAccessTokenObj } from './tokens';

const place = [KEYS.AUTHORIZATION_TOKEN, SHARED_PREFERENCES.auth] as const;

test('the record is kept as it came, and an absent one changes nothing', async () => {
  const record = { access_token: 'a', refresh_token: 'r', is_force_set_pin: false, more: 1 };
  await storeAccessTokenObj(record);
  await storeAccessTokenObj(undefined);
  expect(await secrets.get(...place)).toBe(JSON.stringify(record));
  expect(await getAccessTokenObj()).toEqual(record);
});

test('a missing or damaged record is reported without its content, and fails nobody', async () => {
  await secrets.remove(...place);
  expect(await getAccessTokenObj()).toBeNull();
  await secrets.set(place[0], '{"access_token":"hidden', place[1]);
  expect(await getAccessTokenObj()).toBeUndefined();
  const reports = JSON.stringify(jest.mocked(trackMixpanelPage).mock.calls);
  expect(reports).toMatch(/authValue.*catch/);
  expect(reports).not.toContain('hidden');

  const callback = jest.fn();
  expect(await accessTokenSetter(callback)).toBe(true);
  expect(callback).toHaveBeenCalledWith(undefined);
});
