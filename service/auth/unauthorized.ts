import type { Answer } from '../service.ts';

/** For a route that needs a session. */
export const unauthorized: Answer = {
  status: 401,
  json: { status: 'error', message: 'unauthorized' },
};
