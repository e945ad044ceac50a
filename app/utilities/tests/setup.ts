jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// Devices have them, the test runner's Android half has not.
globalThis.requestIdleCallback ??= ((run: () => void) => setTimeout(run, 0)) as never;
globalThis.cancelIdleCallback ??= clearTimeout as never;
