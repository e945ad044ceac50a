/*
 * Shifts all dates of the current user's challenges into the past, as if they had begun earlier.
 * Dates that are NULL stay NULL.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';

export function moveChallengesBack(context: ServiceContext, days: number): void {
  context.db
    .prepare(
      `UPDATE challenges SET start_date = date(start_date, :by), end_date = date(end_date, :by),
         completed_date = date(completed_date, :by),
         updated_at = strftime('%Y-%m-%dT%H:%M:%fZ', updated_at, :by) WHERE user_id = :user`,
    )
    .run({ by: `${-days} days`, user: requirePerson(context) });
}
