const unitTests = require('../../jest.config');

/** The built app, driven in a browser. */
module.exports = {
  ...unitTests,
  rootDir: '../..',
  testMatch: ['<rootDir>/tests/journeys/**/*.test.ts'],
  globalSetup: '<rootDir>/tests/journeys/browser.ts',
  testTimeout: 180_000,
  maxWorkers: 4,
};
