import { DateTime } from 'luxon';
import { householdOf } from './auth/householdOf.ts';
import { contextFor, requirePerson, userDayOf, type ServiceContext } from './context.ts';
import { discover, inOrder } from './discover.ts';
import type { PassingTime } from './domain.ts';
import { inTransaction } from './inTransaction.ts';
import { fillSampleUser } from './sampleUsers.ts';
import { addDays } from './support/days.ts';
import { forget } from './support/once.ts';

let ordered: PassingTime[] | undefined;

const domains = () =>
  (ordered ??= inOrder(discover<PassingTime>('passingTime')).map(({ value }) => value));

function passDays(context: ServiceContext): void {
  const { db, userId, today } = userDayOf(context);
  const lastDay = () =>
    db.prepare('SELECT last_day FROM lived_days WHERE user_id = ?').get(userId)?.['last_day'] as
      string | undefined;
  if ((lastDay() ?? '') >= today) return;
  inTransaction(db, () => {
    fillSampleUser(context);
    // Asked again within the transaction: two services may run on one file.
    for (let day = addDays(lastDay() ?? today, 1); day <= today; day = addDays(day, 1)) {
      const then = day === today ? context.now() : DateTime.fromISO(`${day}T12:00:00`);
      for (const domain of domains()) {
        domain.onDay?.(userDayOf(contextFor(context, userId, () => then)), today);
      }
    }
    db.prepare('INSERT OR REPLACE INTO lived_days VALUES (?, ?)').run(userId, today);
  });
}

/**
 * Brings a person and their household up to now: makes a sample's data at its first use, lives
 * through the days since the last request, and does what has become due. Nobody else's is touched.
 */
export function catchUp(context: ServiceContext): void {
  const personId = requirePerson(context);
  for (const userId of new Set([householdOf(context.db, personId), personId])) {
    // Apart, or a partner's days would be lived through in the owner's household once more.
    const own = contextFor({ ...context, isApart: true }, userId, () => context.now());
    passDays(own);
    for (const domain of domains()) {
      forget(own);
      domain.onRequest?.(userDayOf(own));
    }
  }
  forget(context);
}
