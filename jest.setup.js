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

// React Native mocks this with a `jest.fn`, which would record a call for every render.
performance.now = Date.now;

// On a busy machine a page can take longer than the library's one second.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});

// Illustrations load lazily, and would render after the test has ended.
jest.mock('@/ui/illustrations', () => ({
  Illustration: () => null,
  loadIllustrations: async () => {},
}));

jest.mock('@/platform/views/webCookies');
jest.mock('@/platform/security/secrets');
jest.mock('@/services/analytics');

jest.mock('expo-notifications', () => ({ getPermissionsAsync: async () => ({ granted: false }) }));

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes) => require('node:crypto').webcrypto.getRandomValues(bytes),
}));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('expo-video', () => ({ VideoView: 'VideoView' }));

// Nothing has a size in a test, and FlashList renders only as many rows as fit.
const measuring = '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
jest.mock(measuring, () => {
  const size = (height) => () => ({ x: 0, y: 0, width: 360, height });
  return {
    ...jest.requireActual(measuring),
    measureParentSize: size(640),
    measureFirstChildLayout: size(640),
    measureItemLayout: size(100),
  };
});
