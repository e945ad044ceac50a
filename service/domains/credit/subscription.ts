/*
 * Reads and writes the user's one row of enrollment state, and derives from it what the user may
 * see. `subscriptionOf` fills in defaults, so callers need no case for a missing row. The checks
 * build on each other: reports require verification, which requires enrollment.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';

export const SUPPORT_PHONE_NUMBER = '1-800-555-0142';

export type IdentityCheck = 'questions' | 'two-rounds' | 'contact-support' | 'try-again';

export interface SubscriptionRow {
  /** "experian" is the bureau’s earlier product, from which the user must still migrate. */
  source: 'velmor' | 'experian' | null;
  is_verified: number;
  /**
   * JSON text, like `questions`; both are parsed by the code that uses them.
   */
  address: string | null;
  enrollment_path: string | null;
  identity_check: IdentityCheck | null;
  has_tried_again: number;
  questions: string | null;
  sets_asked: number;
  failures: number;
  locked_until: string | null;
  fulfillment_failed_at: string | null;
}

/**
 * Also supplies the column names for `updateSubscription`, so a new column must be added here to
 * be saved.
 */
const NEVER_ENROLLED: SubscriptionRow = {
  source: null,
  is_verified: 0,
  address: null,
  enrollment_path: null,
  identity_check: null,
  has_tried_again: 0,
  questions: null,
  sets_asked: 0,
  failures: 0,
  locked_until: null,
  fulfillment_failed_at: null,
};

export function subscriptionOf(context: ServiceContext): SubscriptionRow {
  const row = context.db
    .prepare('SELECT * FROM credit_subscriptions WHERE user_id = ?')
    .get(requirePerson(context));
  return { ...NEVER_ENROLLED, ...row };
}

export function updateSubscription(
  context: ServiceContext,
  changes: Partial<SubscriptionRow>,
): void {
  // The write replaces the whole row. Without the current values, every column not in `changes`
  // would fall back to its default.
  const row = { ...subscriptionOf(context), ...changes };
  const columns = Object.keys(NEVER_ENROLLED) as (keyof SubscriptionRow)[];
  context.db
    .prepare(
      `INSERT OR REPLACE INTO credit_subscriptions (user_id, ${columns.join()})
       VALUES (?${', ?'.repeat(columns.length)})`,
    )
    .run(requirePerson(context), ...columns.map((column) => row[column]));
}

export const isEnrolled = (row: SubscriptionRow) => row.source === 'velmor';

/**
 * The flag alone is not enough, since users of the earlier product can have it too.
 */
export const isVerified = (row: SubscriptionRow) => isEnrolled(row) && row.is_verified === 1;

export const getsReports = (row: SubscriptionRow) => isVerified(row) && !row.fulfillment_failed_at;

/**
 * The lock ends at the stored moment itself, without any write.
 */
export const isLockedOut = (context: ServiceContext, { locked_until: until }: SubscriptionRow) =>
  until !== null && Date.parse(until) > context.now().toMillis();

/**
 * Returns the status of the user’s enrollment. Each case needs its own status, because the app only
 * chooses another credit screen once the status changes.
 */
export function syncStatusOf(context: ServiceContext): string {
  const row = subscriptionOf(context);
  // Checked first, so a lock also shows for users who are not enrolled or must still migrate.
  if (isLockedOut(context, row)) return 'LockedOut';
  if (row.source === 'experian') return 'NeedsMigration';
  if (!isEnrolled(row)) return 'NotEnrolled';
  return isVerified(row) ? 'Verified' : 'Unverified';
}
