/** Packages that ship untranspiled code; a name also covers the packages that begin with it. */
const transformed = [
  '(jest-)?react-native',
  '@react-native',
  '@braze',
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

const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
};

/**
 * Compiles with React Compiler, as every build does. Without it hooks return new functions at each render.
 */
const [babel, { caller }] = require('jest-expo/android/jest-preset').transform['\\.[jt]sx?$'];
const withCompiler = [babel, { caller: { ...caller, supportsReactCompiler: true } }];

/** The app is tested as on a phone, the broker as the Node.js program that it is. */
module.exports = {
  // On a busy machine the first render in a file is slow.
  testTimeout: 30_000,
  testSequencer: '<rootDir>/jest.sequencer.js',
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src'],
      moduleNameMapper,
      transform: { '/src/.*(?<!\\.test)\\.tsx?$': withCompiler },
      transformIgnorePatterns: [`node_modules/(?!(${transformed.join('|')}))`],
      setupFiles: ['<rootDir>/jest.setup.js'],
      testEnvironment: '<rootDir>/jest.environment.js',
    },
    { displayName: 'broker', testEnvironment: 'node', roots: ['<rootDir>/broker'], moduleNameMapper },
  ],
};
