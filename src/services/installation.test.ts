import { brazeLog } from '@/services/analytics';
import { AppboyInitialScript } from './installation';

test('an installation is reported once', () => {
  AppboyInitialScript();
  AppboyInitialScript();
  expect(jest.mocked(brazeLog).mock.calls).toEqual([['upgradedv3app']]);
});
