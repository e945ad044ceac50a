import { asksForUpdate } from '../asksForUpdate';
import { isUnauthenticatedError } from '../isUnauthenticatedError';
import { parseGraphQLError } from '../parseGraphQLError';
import type { QueryState } from './QueryState';

/**
 * Throws a query's error to the nearest error boundary if the page needs the data, or if the app
 * must be updated. Ignores errors without a code, and authentication errors, which end the session
 * anyway.
 */
export function useHandleQueryError({ error, data }: QueryState, isEssential: boolean): void {
  if (!error) return;
  const parsed = error.networkError ? null : parseGraphQLError(error);
  if (asksForUpdate(parsed)) throw error;
  if (!isEssential || (data !== undefined && data !== null)) return;
  if (error.networkError || (parsed && !isUnauthenticatedError(parsed))) throw error;
}
