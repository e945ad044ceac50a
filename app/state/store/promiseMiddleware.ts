import type { Middleware } from '@reduxjs/toolkit';

const isPending = (value: unknown): value is Promise<unknown> =>
  typeof value === 'object' &&
  value !== null &&
  'then' in value &&
  typeof value.then === 'function';

/**
 * Delays an action whose payload is a promise, and dispatches it with the promise's result. If the
 * promise fails, the payload is its error, and the error flag is set. The caller gets the same
 * result or error.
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
