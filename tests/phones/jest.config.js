const unitTests = require('../../jest.config');

// The phones stand in Jamaica, wherever the tests run.
process.env.TZ = 'America/Jamaica';

const phone = (platform, walks) => {
  const babel = {
    caller: { name: 'metro', bundler: 'jest', platform, supportsReactCompiler: true },
    plugins: ['./tests/importAsRequire.js'],
  };

  return {
    preset: `jest-expo/${platform}`,
    rootDir: `${__dirname}/../..`,
    testEnvironment: unitTests.testEnvironment,
    testMatch: [`<rootDir>/tests/phones/${walks}.test.ts`],
    setupFilesAfterEnv: ['<rootDir>/tests/phones/nativeLibraries.ts'],
    transform: {
      '^(?!.*node_modules).*[\\\\/]src[\\\\/].*\\.tsx?$': [
        './tests/phones/lazyTransform.js',
        babel,
      ],
      '\\.m?[jt]sx?$': ['babel-jest', babel],
    },
    transformIgnorePatterns: unitTests.transformIgnorePatterns,
  };
};

/**
 * The whole app as each phone runs it: its own platform modules, and no twin of the browser's. The
 * long walks across all features, in their own folder, need only one system: the one with a back key.
 */
module.exports = { projects: [phone('ios', '*'), phone('android', '**/*')], testTimeout: 300_000 };
