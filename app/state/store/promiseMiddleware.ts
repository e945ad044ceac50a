import type { Middleware } from '@reduxjs/toolkit';

const isPending = (value: unknown): value is Promise<unknown> =>
  typeof value === 'object' &&
  value !== null &&
  'then' in value &&
  typeof value.then === 'function';

/**
 * If an action's payload is a promise, waits for it and dispatches the action with the result. If
 * the promise fails, dispatches the error as the payload, and the caller receives the error, too.
 */
export const promiseMiddleware: Middleware = (store) => (next) => (action) => {
  if (isPending(action)) return action.then((settled) => store.dispatch(settled as never));
  if (typeof action !== 'object' || action === null || !('payload' in action)) return next(action);
  if (!isPending(action.payload)) return next(action);
  const dispatch = (settled: object): unknown => store.dispatch({ ...action, ...settled } as never);
  return action.payload.then(
    (payload) => dispatch({ payload }),
    (error: unknown) => {
      dispatch({ payload: error, error: true });
      throw error;
    },
  );
};
