/** Packages that ship untranspiled code; a name also covers the packages that begin with it. */
const transformed = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  '@shopify/flash-list',
  'immer',
  '@reduxjs',
  'react-redux',
  'reselect',
  'redux-thunk',
  'htmlparser2',
  'dom',
  'entities',
];

module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/broker'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  transformIgnorePatterns: [`node_modules/(?!(${transformed.join('|')}))`],
  setupFiles: ['<rootDir>/jest.setup.js'],
};
