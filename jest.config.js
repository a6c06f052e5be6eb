process.env.TZ = 'Asia/Ho_Chi_Minh'; // In UTC nobody would notice a day that is wrongly taken there.

const {transformIgnorePatterns} = require('jest-expo/web/jest-preset');

module.exports = {
  preset: 'jest-expo/web',
  setupFilesAfterEnv: ['<rootDir>/jest/setup.ts'],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/service/**/*.test.ts'],
  // This limit only ends a test that is stuck. A busy machine must not reach it.
  testTimeout: 60_000,
  // Packages that come as ES modules only.
  transformIgnorePatterns: transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!(', '(?!(content-disposition|stringify-entities|character-entities|'),
  ),
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
    '^react-native$': 'react-native-web',
  },
};
