import { expo } from '../../app.json';
import { appId } from './device.web';

// As in a web build, whose config has no `android` section.
jest.mock('expo-constants', () => ({ expoConfig: { version: '1.0.0' } }));

test('a browser reports the id of the Android app', () => {
  expect(appId).toBe(expo.android.package);
});
