import type { Middleware } from '@reduxjs/toolkit';

const isPending = (value: unknown): value is Promise<unknown> =>
  typeof value === 'object' &&
  value !== null &&
  'then' in value &&
  typeof value.then === 'function';

/**
 * Holds an action back until its payload has settled, then dispatches it with the result, or with
 * the failure and the error flag. The caller's promise follows the payload's outcome.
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
