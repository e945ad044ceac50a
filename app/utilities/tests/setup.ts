jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// A test presses what it finds, sooner than anyone could have seen it.
jest.mock('~/component-library/pressable/holdPresses', () => ({
  holdPresses: () => undefined,
  isPressHeld: () => false,
}));

// Devices have them, the test runner's Android half has not.
globalThis.requestIdleCallback ??= ((run: () => void) => setTimeout(run, 0)) as never;
globalThis.cancelIdleCallback ??= clearTimeout as never;

// React asks for the time with every element that it draws, and a mock would remember each call.
performance.now = Date.now;

// Some work outlives its screen on purpose: an announcement, a retry, a question asked later. Here
// the app ends with the file, as on a phone, or the worker would wait for all of it.
const timers = new Set<ReturnType<typeof setTimeout>>();
const startTimer = globalThis.setTimeout;
globalThis.setTimeout = ((
  run: (...given: unknown[]) => void,
  delay?: number,
  ...given: unknown[]
) => {
  const timer = startTimer(() => {
    // It would keep the screen that it was for.
    timers.delete(timer);
    run(...given);
  }, delay);
  timers.add(timer);
  return timer;
}) as typeof startTimer;
afterAll(() => timers.forEach((timer) => clearTimeout(timer)));
