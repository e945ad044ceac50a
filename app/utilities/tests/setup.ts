jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Turns off the protection against accidental presses. Tests press new controls sooner than a user
// could see them.
jest.mock('~/component-library/pressable/blockPresses', () => ({
  blockPresses: () => undefined,
  isPressBlocked: () => false,
}));

// Devices have these functions, but the test environment for Android lacks them.
globalThis.requestIdleCallback ??= ((run: () => void) => setTimeout(run, 0)) as never;
globalThis.cancelIdleCallback ??= clearTimeout as never;

// Replaces the preset's mock of `performance.now`. React calls this function for each element that
// it renders, and the mock would store every call.
performance.now = Date.now;

// Runs each getter of React Native only once and keeps its value, because getters are slow in the
// test runner.
const native = require('react-native') as object;
for (const [name, part] of Object.entries(Object.getOwnPropertyDescriptors(native))) {
  if (!part.get) continue;
  Object.defineProperty(native, name, {
    configurable: true,
    enumerable: true,
    get() {
      const value: unknown = part.get?.();
      Object.defineProperty(native, name, { value, writable: true });
      return value;
    },
  });
}

// Stops the remaining timers at the end of each test file, such as the timer of a retry. Otherwise,
// the test worker would wait for them.
const timers = new Set<ReturnType<typeof setTimeout>>();
const startTimer = globalThis.setTimeout;
globalThis.setTimeout = ((
  run: (...given: unknown[]) => void,
  delay?: number,
  ...given: unknown[]
) => {
  const timer = startTimer(() => {
    // Forgets the timer, because it would keep its screen in memory.
    timers.delete(timer);
    run(...given);
  }, delay);
  timers.add(timer);
  return timer;
}) as typeof startTimer;
afterAll(() => timers.forEach((timer) => clearTimeout(timer)));

// Finds repeating timers that still run after the tests. They never end by themselves, so the whole
// test run would wait for them.
const repeating = new Map<ReturnType<typeof setInterval>, string | undefined>();
const { setInterval: startRepeating, clearInterval: stopRepeating } = globalThis;
globalThis.setInterval = ((...given: Parameters<typeof setInterval>) => {
  const timer = startRepeating(...given);
  repeating.set(timer, new Error().stack?.split('\n')[2]?.trim());
  return timer;
}) as typeof startRepeating;
globalThis.clearInterval = ((timer: ReturnType<typeof setInterval>) => {
  repeating.delete(timer);
  stopRepeating(timer);
}) as typeof stopRepeating;
afterAll(() => {
  const [starter] = repeating.values();
  repeating.forEach((_, timer) => stopRepeating(timer));
  // Ignores the tests in `e2e/android`. They run the whole app, whose timers stop only when the
  // process ends.
  // oxlint-disable-next-line jest/no-standalone-expect -- Only reads which file is running.
  if (!starter || expect.getState().testPath?.includes('/e2e/android/')) return;
  throw new Error(`A repeating timer still runs after the tests. It was started ${starter}`);
});
