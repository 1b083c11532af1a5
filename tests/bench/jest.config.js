const journeys = require('../journeys/jest.config');

module.exports = {
  ...journeys,
  testMatch: ['<rootDir>/tests/bench/**/*.bench.ts'],
  testTimeout: 300_000,
  // Nothing else is to run beside what is measured.
  maxWorkers: 1,
};
