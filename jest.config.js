const expo = require('jest-expo/jest-preset');

// West of Greenwich, a day that is read as a moment turns into the day before, and a test sees it.
process.env.TZ = 'America/Chicago';

// Packages that are published as modules only. `#/` imports and the mocks of Expo's modules come with the preset.
const modules = [
  '@reduxjs/toolkit',
  'immer',
  'react-redux',
  'mixpanel-react-native',
  'country-region-data',
  'uuid',
];
const [packages, ...others] = expo.transformIgnorePatterns;

module.exports = {
  // A busy machine is slow, not wrong.
  testTimeout: 20_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      roots: ['<rootDir>/src'],
      testMatch: ['**/*.test.{ts,tsx}'],
      transformIgnorePatterns: [packages.replace('(?!(', `(?!(${modules.join('|')}|`), ...others],
      resolver: 'react-native-worklets/jest/resolver',
      testEnvironment: '<rootDir>/scripts/jest/environment.js',
      setupFiles: ['<rootDir>/scripts/jest/nativeModules.js'],
    },
    {
      displayName: 'server',
      testEnvironment: 'node',
      roots: ['<rootDir>/server', '<rootDir>/scripts'],
      testMatch: ['**/*.test.ts'],
    },
  ],
};
