/*
 * Runs the promise and reporting middleware in a real Redux store, with the platform's monitoring
 * and crash reports replaced by fakes. The store's state is the list of actions that reached the
 * reducer, so a test can compare what was sent with what came through. The fakes are shared by the
 * tests and must be reset before each one.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { crashReports } from '~/platform/crashReports/crashReports.fake';
import { monitoring } from '~/platform/monitoring/monitoring.fake';

import { promiseMiddleware } from './promiseMiddleware';
import { sentryMiddleware } from './sentryMiddleware';

const makeStore = () =>
  configureStore({
    reducer: (seen: UnknownAction[] = [], action: UnknownAction) => {
      // The payload `'crash'` makes the reducer throw, which is how a test triggers the error
      // path.
      if (action.payload === 'crash') throw new Error('broken reducer');
      // Redux dispatches its own init action, whose type starts with `@@`. Skipping it keeps the
      // list empty until a test sends something.
      return action.type.startsWith('@@') ? seen : [...seen, action];
    },
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(
        sentryMiddleware(),
        promiseMiddleware,
      ),
  });

/**
 * Looks in both fakes, so a test can name a method without knowing which service has it.
 */
const callsOf = (method: string) => [
  ...monitoring.calls.filter((call) => call.method === method),
  ...crashReports.calls.filter((call) => call.method === method),
];

beforeEach(() => {
  monitoring.reset();
  crashReports.reset();
});

test('if an action’s payload is a promise, the reducers receive its result, not the promise', async () => {
  const store = makeStore();
  const failure = new Error('no');
  const send = async (action: unknown): Promise<unknown> => store.dispatch(action as never);
  await send({ type: 'a/OK', payload: Promise.resolve(5) });
  // The caller gets the very same error object, while the reducer also receives it as a payload
  // with `error: true`.
  await expect(send({ type: 'a/FAILS', payload: Promise.reject(failure) })).rejects.toBe(failure);
  // Here the action itself is the promise, not its payload.
  await send(Promise.resolve({ type: 'a/LATER' }));
  expect(store.getState()).toEqual([
    { type: 'a/OK', payload: 5 },
    { type: 'a/FAILS', payload: failure, error: true },
    { type: 'a/LATER' },
  ]);
});

test.each<[UnknownAction, number, number]>([
  [{ type: 'a/PLAIN' }, 1, 1],
  [{ type: 'REDUX_STORAGE_SAVE' }, 0, 0],
  [{ type: 'REDUX_STORAGE_LOAD' }, 0, 1],
  [{ type: 'a/FAILED', payload: new Error('LOGIN_DISABLED') }, 1, 0],
  [{ type: 'a/FAILED', payload: new Error('other') }, 1, 1],
])(
  'number of entries for the action %p: %i in monitoring, %i in crash reports',
  (action, actions, breadcrumbs) => {
    makeStore().dispatch(action);
    expect(callsOf('addAction')).toHaveLength(actions);
    expect(callsOf('addBreadcrumb')).toHaveLength(breadcrumbs);
  },
);

// The `a/` action is reported with its payload. The `session/` action is reported by type only,
// because its payload may hold sign-in data.
test.each([
  ['a/CRASHES', { type: 'a/CRASHES', payload: 'crash' }],
  ['session/LOGIN_EMAIL_COMPLETE', { type: 'session/LOGIN_EMAIL_COMPLETE' }],
])('an error in a reducer is reported, not thrown: %s', (type, reported) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = makeStore();
  expect(store.dispatch({ type, payload: 'crash' })).toBeUndefined();
  // The reducer threw before it returned a new list, so the state from before the action remains.
  expect(store.getState()).toEqual([]);
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
  const [report] = callsOf('captureException');
  expect(report?.args[1]).toEqual({ extras: { action: reported } });
});
