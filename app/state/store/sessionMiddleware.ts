import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';
import { endCurrentSession } from '~/utilities/session/currentSession';

/** Ends what the last user has begun before anything learns that they are gone. */
export const sessionMiddleware: Middleware = () => (next) => (action) => {
  if ((action as UnknownAction).type === RESET_SESSION) endCurrentSession();
  return next(action);
};
