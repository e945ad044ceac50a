import { CombinedError } from '@urql/core';
import { isRefusal } from './isRefusal';

/** The answer was lost, or the service failed on the way: the change may have been made. */
export const isOutcomeUnknown = (error: unknown): boolean =>
  error instanceof CombinedError && !isRefusal(error);
