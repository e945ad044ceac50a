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

/** The pauses after a failure are for the bureau's sake. This one ends when the connection is back. */
export const UNREACHABLE: PublicError = {
  code: 'UNREACHABLE',
  publicErrorMessage:
    'We can’t connect right now. Your credit information will show here once you’re back online.',
};

export const isUnreachable = ({ status, error }: LoadStatus): boolean =>
  status === CreditReportStatus.Error && error.code === UNREACHABLE.code;

/** What a failed load has to tell the user, if it isn't what all unexplained ones do. */
export function getPublicError(error: unknown): PublicError | null {
  if (error instanceof VelmorCreditGraphqlError) return error;
  // A service that restarts gives an answer too, but none of its own.
  const isLost = error instanceof CombinedError ? error.networkError : isNetworkFailure(error);
  return isLost ? UNREACHABLE : null;
}

/** Loads something anew once the service can be reached, after ever longer pauses while it fails on. */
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
