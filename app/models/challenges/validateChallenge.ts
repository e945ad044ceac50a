/*
 * Turns a raw challenge into a typed one, or into an object with an `error` text. The shared
 * fields are checked first, then the reader in `KINDS` for the challenge’s type checks `data` and
 * returns the fields of that type, or false.
 */
import {
  CHALLENGE_STATUSES,
  type Challenge,
  type ChallengeKindFields,
  type ValidationResult,
} from './Challenge';
import { getDaysLeft } from './getDaysLeft';
import { getReviewState } from './reviews';

type ReadKind = (data: Record<string, unknown>, daysLeft: number) => ChallengeKindFields | false;

const KINDS: Record<string, ReadKind> = {
  financial_pulse: ({ logins }) =>
    typeof logins === 'number' && { type: 'financial_pulse', logins },
  weekly_snapshot: ({ reviews }, daysLeft) =>
    typeof reviews === 'number' && {
      type: 'weekly_snapshot',
      reviews,
      reviewState: getReviewState({ daysLeft, reviews }),
    },
  bad_habit_breaker: ({ spend, spend_limit, transaction_category_id: category, category_name }) =>
    typeof spend === 'number' &&
    typeof spend_limit === 'number' &&
    (category === undefined || typeof category === 'string') && {
      type: 'bad_habit_breaker',
      spend,
      spend_limit,
      transaction_category_id: category,
      category_name,
    },
};

export function validateChallenge(challenge: Challenge): ValidationResult {
  const { id, type, startDate, endDate, updatedAt, dismissed, data } = challenge;
  if (type === 'challenge_accepted')
    return { error: 'Challenge accepted should not be the current challenge' };
  if (!id || !type || !challenge.status || !startDate)
    return { error: 'Challenge is missing required fields' };
  const readKind = KINDS[type];
  if (!readKind) return { error: 'Invalid challenge type' };
  // `find` returns the known constant instead of the raw string, which gives `status` its narrow
  // type without a cast.
  const status = CHALLENGE_STATUSES.find((known) => known === challenge.status);
  if (!status) return { error: 'Invalid challenge status' };

  const days = getDaysLeft(challenge);
  // A challenge that is not active has no day count. The 0 makes both weekly reviews due, so its
  // review state is `ready` below 2 reviews and `reviewed` from 2 on.
  const kind = readKind((data ?? {}) as Record<string, unknown>, days.daysLeft ?? 0);
  // A missing end date is reported here as invalid data, not as a missing field.
  if (!kind || !endDate) return { error: `Invalid ${type.replaceAll('_', ' ')} challenge data` };
  return { id, status, startDate, endDate, updatedAt, dismissed, ...days, ...kind };
}
