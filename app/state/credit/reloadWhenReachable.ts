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
 * The error for a lost connection. The app loads the credit data again when the connection returns.
 * After other errors, it waits for at least an hour, so that it does not overload the credit
 * bureau.
 */
export const UNREACHABLE: PublicError = {
  code: 'UNREACHABLE',
  publicErrorMessage:
    'We can’t connect right now. Your credit information will show here once you’re back online.',
};

export const isUnreachable = ({ status, error }: LoadStatus): boolean =>
  status === CreditReportStatus.Error && error.code === UNREACHABLE.code;

/**
 * Returns an error whose message the user may see. For any other error, returns null, and the
 * caller provides a general message.
 */
export function getPublicError(error: unknown): PublicError | null {
  if (error instanceof VelmorCreditGraphqlError) return error;
  // `networkError` is also set if a gateway responds because the service is restarting. This counts
  // as a lost connection, too.
  const isLost = error instanceof CombinedError ? error.networkError : isNetworkFailure(error);
  return isLost ? UNREACHABLE : null;
}

/**
 * Creates a function `plan` that runs `load` once the service can be reached. Each call of `plan`
 * checks the connection less often than the one before, until `reset` is called.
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
