import { CombinedError } from '@urql/core';
import { isNetworkFailure } from '~/api/isNetworkFailure';
import { whenServiceAnswers } from '~/graphql/whenServiceAnswers';
import { onSessionEnd } from '~/utilities/session/currentSession';
import {
  CreditReportStatus,
  type LoadStatus,
  type PublicError,
} from '../slices/reports/loadStatus';
import { VelmorCreditGraphqlError } from './VelmorCreditGraphqlError';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * The error for a lost connection. Unlike after other errors, the app loads the credit data again
 * as soon as the connection returns.
 */
export const UNREACHABLE: PublicError = {
  code: 'UNREACHABLE',
  publicErrorMessage:
    'We can’t connect right now. Your credit information will show here once you’re back online.',
};

export const isUnreachable = ({ status, error }: LoadStatus): boolean =>
  status === CreditReportStatus.Error && error.code === UNREACHABLE.code;

/**
 * Returns an error with a message for the user, or null if the caller must provide a general
 * message.
 */
export function getPublicError(error: unknown): PublicError | null {
  if (error instanceof VelmorCreditGraphqlError) return error;
  // A restart of the service counts as a lost connection, because it also sets `networkError`.
  const isLost = error instanceof CombinedError ? error.networkError : isNetworkFailure(error);
  return isLost ? UNREACHABLE : null;
}

/**
 * Returns two functions: `plan` runs `load` once the service can be reached, and `reset` cancels
 * this.
 */
export function createReload(load: () => void) {
  let pauseMs = FIRST_PAUSE_MS;
  let callOff = (): void => {};
  const reset = (): void => {
    callOff();
    pauseMs = FIRST_PAUSE_MS;
  };
  onSessionEnd(reset);
  return {
    reset,
    plan(): void {
      callOff();
      callOff = whenServiceAnswers(load, pauseMs);
      pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
    },
  };
}
