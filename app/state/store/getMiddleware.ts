import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { createStorageMiddleware } from './createStorageMiddleware';
import { getStorageEngine } from './getStorageEngine';
import { promiseMiddleware } from './promiseMiddleware';
import { sentryMiddleware } from './sentryMiddleware';

/** Cancels the session's pending work before the store is reset. */
const sessionMiddleware: Middleware = () => (next) => (action) => {
  if ((action as UnknownAction).type === RESET_SESSION) endCurrentSession();
  return next(action);
};

interface DefaultMiddlewareOptions {
  serializableCheck: false;
  immutableCheck: false;
}

/**
 * Turns off the default checks. They go through the whole state on each action, which is too slow.
 */
export const getMiddleware = <Defaults extends { concat: (...more: Middleware[]) => unknown }>(
  getDefaultMiddleware: (options: DefaultMiddlewareOptions) => Defaults,
) =>
  getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }).concat(
    sentryMiddleware(),
    promiseMiddleware,
    sessionMiddleware,
    createStorageMiddleware(getStorageEngine()),
  ) as Defaults;
