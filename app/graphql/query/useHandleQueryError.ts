import { isUnauthenticatedError } from '../isUnauthenticatedError';
import { parseGraphQLError } from '../parseGraphQLError';
import type { QueryState } from './QueryState';

/**
 * Raises a failed query to the nearest error boundary. An unauthenticated one is left alone, since
 * it ends the session and with it the screen; so is an error without a code, for the caller.
 */
export function useHandleQueryError({ error }: QueryState, suppressError: boolean): void {
  if (!error || suppressError) return;
  if (error.networkError) throw error;
  const parsed = parseGraphQLError(error);
  if (parsed && !isUnauthenticatedError(parsed)) throw error;
}
