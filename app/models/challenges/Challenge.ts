/**
 * Describes challenges at two stages: `Challenge` has loose strings and unknown data, while
 * `ValidatedChallenge` has a known status, a definite end date and the fields of its kind. The
 * `type` property tells the kinds apart, so checking it gives access to fields such as `logins`. A
 * `ValidationResult` is either such a challenge or an object with an `error`.
 */
export type JoinableType = 'financial_pulse' | 'weekly_snapshot' | 'bad_habit_breaker';
export type ChallengeType = JoinableType | 'challenge_accepted';
export type ChallengeEntryPoint = 'dashboard' | 'onboarding';

/**
 * The array exists at run time, so a status can be checked against it, and the type below follows
 * it.
 */
export const CHALLENGE_STATUSES = ['active', 'completed', 'claimed', 'failed'] as const;
export type ChallengeStatus = (typeof CHALLENGE_STATUSES)[number];
export type ReviewState = 'waiting' | 'ready' | 'reviewed';

export const LOGINS_NEEDED = 3;
export const REVIEWS_NEEDED = 2;

/** A challenge as the service returns it, before its validation. */
export interface Challenge {
  id: string;
  type: string;
  status: string;
  dismissed: boolean;
  startDate: string;
  endDate: string | null;
  data: unknown;
  updatedAt: string;
}

interface Common extends Pick<Challenge, 'id' | 'dismissed' | 'startDate' | 'updatedAt'> {
  status: ChallengeStatus;
  endDate: string;
  daysLeft: number | undefined;
  daysLeftText: string | undefined;
}

export type ChallengeKindFields =
  | { type: 'financial_pulse'; logins: number }
  | { type: 'weekly_snapshot'; reviews: number; reviewState: ReviewState }
  | {
      type: 'bad_habit_breaker';
      spend: number;
      spend_limit: number;
      transaction_category_id: string | undefined;
      category_name: unknown;
    };

export type ValidatedChallenge = Common & ChallengeKindFields;
export type ValidationResult = ValidatedChallenge | { error: string };
