/** Unit tests draw with React Native's own elements, on a device that is the browser's twin. */
module.exports = {
  preset: 'jest-expo/android',
  resolver: '<rootDir>/tests/platformResolver.js',
  testEnvironment: '<rootDir>/tests/phoneEnvironment.js',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/tests/unit/**/*.test.{ts,tsx}'],
  transform: {
    '\\.m?[jt]sx?$': [
      'babel-jest',
      {
        caller: { name: 'metro', bundler: 'jest', platform: 'android' },
        plugins: ['./tests/importAsRequire.js'],
      },
    ],
  },
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
  // What a test counts must not hang on the tests before it.
  clearMocks: true,
  // Above what a busy machine needs: a test that waits for nothing costs nothing.
  testTimeout: 60_000,
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|react-navigation|@react-navigation|react-redux|@reduxjs|immer|lucide-react-native|luxon|libphonenumber-js|standard-navigation))',
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};
