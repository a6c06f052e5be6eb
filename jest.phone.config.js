// The application with its phone files, as Android runs it, against the real local service.
// jest/phone/README.md tells how it works.
const {transformIgnorePatterns} = require('jest-expo/android/jest-preset');

// Packages that come as ES modules or as their sources, beside those that the preset knows.
const TRANSLATED = [
  '@gorhom',
  '@native-html',
  '@preeternal',
  '@reduxjs',
  'character-entities',
  'github-slugger',
  'immer',
  'lottie-react-native',
  'marked',
  'mediabunny',
  'react-freeze',
  'react-redux',
  'stringify-entities',
];

module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/jest/phone/*.test.{ts,tsx}'],
  testEnvironment: '<rootDir>/jest/phone/support/environment.ts',
  resolver: '<rootDir>/jest/phone/support/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/jest/phone/support/setup.ts'],
  // The tests move the application's clock. React and promises go on by themselves.
  fakeTimers: {
    enableGlobally: true,
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'],
  },
  // The first test of a file may have to translate the whole application.
  testTimeout: 300_000,
  transformIgnorePatterns: transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!(', `(?!(${TRANSLATED.join('|')}|`),
  ),
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1'},
};
