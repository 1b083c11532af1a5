import '@testing-library/react-native';

// The app's own storage runs in tests as it is; only the phone's disk below it is played.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
