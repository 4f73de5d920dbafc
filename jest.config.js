const preset = require('jest-expo/jest-preset');

process.loadEnvFile('.env');

// Packages that come as modules only, beside those of the preset.
const alsoTransformed = [
  '@noble',
  'immer',
  'react-redux',
  '@reduxjs',
  'redux',
  'reselect',
  'htmlparser2',
  'dom',
  'entities',
];

module.exports = {
  preset: 'jest-expo',
  testEnvironment: './jest.environment.js',
  setupFiles: ['./jest.setup.ts'],
  setupFilesAfterEnv: ['./jest.console.ts'],
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/backend/**/*.test.ts'],
  testTimeout: 20_000,
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!(${alsoTransformed.join('|')})|`),
  ),
};
