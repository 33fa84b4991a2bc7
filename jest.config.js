/** Packages that ship untranspiled code; a name also covers the packages that begin with it. */
const transformed = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  'lucide-react-native',
  '@shopify/flash-list',
  'immer',
  '@reduxjs',
  'react-redux',
  'reselect',
  'redux-thunk',
];

module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/broker'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [`node_modules/(?!(${transformed.join('|')}))`],
  setupFiles: ['<rootDir>/jest.setup.js'],
};
