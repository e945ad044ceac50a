import type { Middleware } from '@reduxjs/toolkit';

import { createStorageMiddleware } from './createStorageMiddleware';
import { getStorageEngine } from './getStorageEngine';
import { promiseMiddleware } from './promiseMiddleware';
import { sentryMiddleware } from './sentryMiddleware';
import { sessionMiddleware } from './sessionMiddleware';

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
