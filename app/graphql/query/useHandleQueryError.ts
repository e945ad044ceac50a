import { asksForUpdate } from '../asksForUpdate';
import { isUnauthenticatedError } from '../isUnauthenticatedError';
import { parseGraphQLError } from '../parseGraphQLError';
import type { QueryState } from './QueryState';

/**
 * Raises a failed query to the nearest error boundary: one that the page can't do without, and any
 * that asks for a newer app. An unauthenticated one is left alone, since it ends the session and
 * with it the screen; so is an error without a code, for the caller.
 */
export function useHandleQueryError({ error, data }: QueryState, isEssential: boolean): void {
  if (!error) return;
  const parsed = error.networkError ? null : parseGraphQLError(error);
  if (asksForUpdate(parsed)) throw error;
  if (!isEssential || (data !== undefined && data !== null)) return;
  if (error.networkError || (parsed && !isUnauthenticatedError(parsed))) throw error;
}
