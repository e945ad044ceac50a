import { asksForUpdate } from '../asksForUpdate';
import { isUnauthenticatedError } from '../isUnauthenticatedError';
import { parseGraphQLError } from '../parseGraphQLError';
import type { QueryState } from './QueryState';

/**
 * Throws an error to the nearest error boundary if the app must be updated or essential data is
 * missing. Authentication errors are not thrown, because they end the session anyway.
 */
export function useHandleQueryError({ error, data }: QueryState, isEssential: boolean): void {
  if (!error) return;
  const parsed = error.networkError ? null : parseGraphQLError(error);
  if (asksForUpdate(parsed)) throw error;
  if (!isEssential || (data !== undefined && data !== null)) return;
  if (error.networkError || (parsed && !isUnauthenticatedError(parsed))) throw error;
}
