/*
 * Checks when a focus request reaches `moveKeyboardFocus`, and for which view. Requests come
 * either directly from `requestUpdateFocus` or from a change of the navigation state, and fake
 * timers step through their delays. The pending task and the time of the last request live in the
 * module, so the requests within a test influence each other.
 */
import type { HostInstance } from 'react-native';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { moveKeyboardFocus } from './moveKeyboardFocus';
import { requestUpdateFocus } from './requestUpdateFocus';
import { requestUpdateFocusWhenNavigationStateChanged } from './requestUpdateFocusWhenNavigationStateChanged';

// The real function is empty, so only a mock can show that a request got this far.
jest.mock('./moveKeyboardFocus', () => ({ moveKeyboardFocus: jest.fn() }));

const view = {} as HostInstance;
const field = { current: view };
const root = navigationRefs.rootFocusView as { current: unknown };

const served = () => jest.mocked(moveKeyboardFocus).mock.calls.map(([ref]) => ref);
/**
 * The active route, at index 1, contains a stack. This inner type counts, not the outer `tab`, so
 * the call requests the focus.
 */
const push = () =>
  requestUpdateFocusWhenNavigationStateChanged({
    type: 'tab',
    index: 1,
    routes: [{}, { state: { type: 'stack', index: 0, routes: [{}] } }],
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.advanceTimersByTime(60_000);
  jest.mocked(moveKeyboardFocus).mockClear();
  // A request is dropped if its ref holds no view, so the root needs one before each test.
  root.current = view;
});

test('opening a screen moves the keyboard focus to the root view, but changing tabs does not', () => {
  requestUpdateFocusWhenNavigationStateChanged({ type: 'tab', index: 0, routes: [{}] });
  requestUpdateFocusWhenNavigationStateChanged(undefined);
  jest.runAllTimers();
  expect(served()).toEqual([]);

  push();
  jest.advanceTimersByTime(300);
  expect(served()).toEqual([]);
  // After the 300 ms, the request still waits for an animation frame, which comes within these 20
  // ms.
  jest.advanceTimersByTime(20);
  expect(served()).toEqual([root]);
});

test('opening a screen does not cancel an earlier request to focus a certain view', () => {
  requestUpdateFocus({ viewRef: field, delayMS: 400 });
  jest.advanceTimersByTime(100);
  // This request comes 100 ms after the one for `field`. That is within the guard time of 1000 ms,
  // so it is dropped before it can replace the pending task.
  push();
  jest.runAllTimers();
  expect(served()).toEqual([field]);

  // The clock now stands at 1400 ms, counted from the request for `field`, so the guard time is
  // over.
  jest.advanceTimersByTime(1000);
  push();
  jest.runAllTimers();
  expect(served()).toEqual([field, root]);
});

test('a canceled focus request and one without a view have no effect', () => {
  requestUpdateFocus({ viewRef: field, delayMS: 100 });
  // This request ends before it starts a task, so the one for `field` stays pending.
  requestUpdateFocus({ viewRef: { current: null }, delayMS: 10 });
  // Without a delay, this request would take effect at once, but the guard time that `field`
  // started blocks it.
  requestUpdateFocus({ viewRefName: 'rootFocusView' });
  expect(served()).toEqual([]);
  requestUpdateFocus.cancel();
  jest.runAllTimers();
  expect(served()).toEqual([]);
});
