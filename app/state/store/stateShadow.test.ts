/*
 * Checks the copy of the state that `getState_UNSAFE` falls back to when the store can't be read.
 * A fake store counts reads and subscriptions and throws on demand, and fake timers let the
 * delayed retries run at once.
 */
import type { AppStore } from './AppStore';
import { getState_UNSAFE } from './getState_UNSAFE';
import { initStoreForGetState_UNSAFE } from './stateShadow';

/**
 * Creates a fake store whose first `busyReads` reads throw an error. The real store does the same
 * while a reducer runs.
 */
function makeStore(busyReads: number) {
  let state = 'first';
  let notify = (): void => {};
  const control = { busyReads, reads: 0, subscriptions: 0 };
  const store = {
    getState: () => {
      control.reads += 1;
      if (control.busyReads > 0) {
        control.busyReads -= 1;
        throw new Error('A reducer is running');
      }
      return state;
    },
    subscribe: (listener: () => void) => {
      control.subscriptions += 1;
      notify = listener;
      return () => {};
    },
  } as unknown as AppStore;
  const change = (next: string): void => {
    state = next;
    notify();
  };
  return { store, control, change };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('getState_UNSAFE returns the last known state while the store is busy', () => {
  const { store, control, change } = makeStore(0);
  initStoreForGetState_UNSAFE(store);
  initStoreForGetState_UNSAFE(store);
  // The second call returns early because the store already has a copy. Otherwise, each change
  // would be copied twice.
  expect(control.subscriptions).toBe(1);
  change('second');
  // Makes the next read throw, so the result must come from the copy taken at the last change.
  control.busyReads = 1;
  expect(getState_UNSAFE(store)).toBe('second');
});

// With 3 busy reads, the fourth succeeds and the store is subscribed to. With 9, the first try and
// its three retries all fail, and no subscription follows.
test.each([
  [3, 4, 1],
  [9, 4, 0],
])(
  'reading the state of a busy store is tried up to four times (busy for %p tries)',
  (busyReads, reads, subscriptions) => {
    const { store, control } = makeStore(busyReads);
    initStoreForGetState_UNSAFE(store);
    jest.runAllTimers();
    expect(control).toMatchObject({ reads, subscriptions });
  },
);
