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

// React Native hands on each of its parts through the runner, which takes its time whenever one is used.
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

// What repeats has no end of its own, and the whole run would wait for it.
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
  // There the whole app runs, until it is ended with its process.
  // oxlint-disable-next-line jest/no-standalone-expect -- It only tells which file is running.
  if (!starter || expect.getState().testPath?.includes('/e2e/android/')) return;
  throw new Error(`A repeating timer is left behind, started ${starter}`);
});
