import { Linking } from 'react-native';
import { openAppsLink } from './openUrl';

const intent = (rest: string) => `intent://pay#Intent;scheme=wallet;package=com.wallet;${rest}end`;

test.each([
  ['tel:+62215551234', 'tel:+62215551234'],
  [intent('S.browser_fallback_url=https%3A%2F%2Fwallet.test%2Fapp;'), 'https://wallet.test/app'],
  [intent('S.browser_fallback_url=file%3A%2F%2F%2Fdata;'), undefined],
  [intent('S.browser_fallback_url=%;'), undefined],
  [intent(''), undefined],
])('%s opens %s', async (link, opened) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  expect(await openAppsLink(link)).toBe(opened !== undefined);
  expect(open.mock.calls).toEqual(opened ? [[opened]] : []);
});
