import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { createStorageMiddleware } from './createStorageMiddleware';
import { getStorageEngine } from './getStorageEngine';
import { promiseMiddleware } from './promiseMiddleware';
import { sentryMiddleware } from './sentryMiddleware';

/** Ends what the last user has begun before anything learns that they are gone. */
const sessionMiddleware: Middleware = () => (next) => (action) => {
  if ((action as UnknownAction).type === RESET_SESSION) endCurrentSession();
  return next(action);
};

interface DefaultMiddlewareOptions {
  serializableCheck: false;
  immutableCheck: false;
}

/** The checks go through the whole state at every action, which is too slow for this store. */
export const getMiddleware = <Defaults extends { concat: (...more: Middleware[]) => unknown }>(
  getDefaultMiddleware: (options: DefaultMiddlewareOptions) => Defaults,
) =>
  getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }).concat(
    sentryMiddleware(),
    promiseMiddleware,
    sessionMiddleware,
    createStorageMiddleware(getStorageEngine()),
  ) as Defaults;
