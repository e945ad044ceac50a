import { DateTime } from 'luxon';
import { LOGINS_NEEDED, type ChallengeStatus, type ValidatedChallenge } from './Challenge';

export interface ChallengeChange {
  status?: 'completed' | 'failed';
  data?: { logins: number } | { reviews: number };
}

/** Returns the number of logins including today’s, which the service may not have counted yet. */
export const getLogins = ({ logins, updatedAt }: { logins: number; updatedAt: string }): number =>
  DateTime.fromISO(updatedAt).hasSame(DateTime.local(), 'day') ? logins : logins + 1;

/**
 * Returns the new status or login count, which the app must save when it shows the challenge.
 * Returns null if nothing has changed.
 */
export function getDueChange(challenge: ValidatedChallenge): ChallengeChange | null {
  if (challenge.daysLeft !== undefined && challenge.daysLeft <= 0) {
    const isMet =
      challenge.type === 'bad_habit_breaker' && challenge.spend <= challenge.spend_limit;
    return { status: isMet ? 'completed' : 'failed' };
  }
  if (challenge.type !== 'financial_pulse') return null;
  const logins = getLogins(challenge);
  if (challenge.status === 'active' && logins >= LOGINS_NEEDED)
    return { status: 'completed', data: { logins } };
  return logins > challenge.logins ? { data: { logins } } : null;
}

/**
 * Returns the status to show. If a challenge has just ended, its result appears even before the
 * service has saved it.
 */
export const getShownStatus = (challenge: ValidatedChallenge): ChallengeStatus =>
  getDueChange(challenge)?.status ?? challenge.status;
