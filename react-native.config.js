const { existsSync } = require('node:fs');

// Gradle and CocoaPods run this file without Expo's CLI, which would have read .env.
const envFile = `${__dirname}/.env`;
if (existsSync(envFile)) process.loadEnvFile(envFile);

/** These libraries start by themselves or ask for permissions, so only a build with their key links them. */
const unlinkedWithout = (key, ...names) =>
  process.env[key] ? [] : names.map((name) => [name, { platforms: { android: null, ios: null } }]);

module.exports = {
  dependencies: Object.fromEntries([
    ...unlinkedWithout(
      'EXPO_PUBLIC_GOOGLE_SERVICES',
      '@react-native-firebase/app',
      '@react-native-firebase/analytics',
    ),
    ...unlinkedWithout('EXPO_PUBLIC_ADJUST_TOKEN', 'react-native-adjust'),
  ]),
};
