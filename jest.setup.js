jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// Pictures load by themselves, after what is tested.
jest.mock('@/ui/illustrations', () => ({ Illustration: () => null }));

jest.mock('expo-notifications', () => ({ getPermissionsAsync: async () => ({ granted: false }) }));

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes) => require('node:crypto').webcrypto.getRandomValues(bytes),
}));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
