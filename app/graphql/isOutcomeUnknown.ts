import { CombinedError } from '@urql/core';
import { isRefusal } from './isRefusal';

/**
 * Whether a mutation may have been carried out despite its error: the response was lost, or the
 * service failed internally.
 */
export const isOutcomeUnknown = (error: unknown): boolean =>
  error instanceof CombinedError && !isRefusal(error);
