import type { Answer } from '../service.ts';

/** The response of a route that needs a session, if the caller has none. */
export const unauthorized: Answer = {
  status: 401,
  json: { status: 'error', message: 'unauthorized' },
};
