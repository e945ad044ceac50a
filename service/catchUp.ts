import { householdOf } from './auth/householdOf.ts';
import { findUser } from './auth/users.ts';
import {
  ownContextOf,
  contextFor,
  requirePerson,
  timeOn,
  userDayOf,
  type ServiceContext,
} from './context.ts';
import { discover, inOrder } from './discover.ts';
import type { PassingTime } from './domain.ts';
import { inTransaction } from './inTransaction.ts';
import { fillSampleUser } from './sampleUsers.ts';
import { addDays } from './support/days.ts';
import { forget } from './support/once.ts';

let ordered: PassingTime[] | undefined;

const domains = () =>
  (ordered ??= inOrder(discover<PassingTime>('passingTime')).map(({ value }) => value));

/**
 * Simulates the user's next day in one transaction. Returns false if today was already simulated,
 * or if the user has traveled to a time zone where it is still yesterday.
 */
function passNextDay(context: ServiceContext): boolean {
  const { db, userId, today } = userDayOf(context);
  const lastDay = () =>
    db.prepare('SELECT last_day FROM lived_days WHERE user_id = ?').get(userId)?.['last_day'] as
      string | undefined;
  if ((lastDay() ?? '') >= today) return false;
  return inTransaction(db, () => {
    fillSampleUser(context);
    // Reads the last simulated day again, because another process with the same data file may have
    // simulated the next one.
    const last = lastDay();
    const day = last ? addDays(last, 1) : today;
    if (day > today) return false;
    const then = day === today ? context.now() : timeOn(context, day, '12:00');
    for (const domain of last ? domains() : []) {
      domain.onDay?.(userDayOf(contextFor(context, userId, () => then)), today);
    }
    db.prepare('INSERT OR REPLACE INTO lived_days VALUES (?, ?)').run(userId, day);
    return true;
  });
}

/**
 * Simulates the days that a user has missed, and does the work that is due now. Yields after each
 * day, so that the service can answer requests in between.
 */
function* passTime(context: ServiceContext): Generator<void> {
  while (passNextDay(context)) yield;
  for (const domain of domains()) {
    forget(context);
    domain.onRequest?.(userDayOf(context));
  }
}

/**
 * Simulates the days that a person and their household have missed, and does the work that is due
 * now. For a sample user, the first call also creates the data.
 */
export function catchUp(context: ServiceContext): void {
  const personId = requirePerson(context);
  for (const userId of new Set([householdOf(context.db, personId), personId])) {
    // Simulates a partner’s own household as well as the shared one. Without `ownContextOf`, both
    // runs would simulate the shared one.
    Array.from(passTime(ownContextOf(context, userId)));
  }
  forget(context);
}

/**
 * Simulates the missed days of everyone who has used the app before, so that users get their emails
 * without opening the app.
 */
export function* catchUpAll(context: ServiceContext): Generator<void> {
  for (const { user_id: userId } of context.db.prepare('SELECT user_id FROM lived_days').all()) {
    try {
      yield* passTime(ownContextOf(context, userId as string));
    } catch (error) {
      // If one user's day fails, the others still catch up. A user who was deleted in the meantime
      // is not an error.
      if (findUser(context.db, userId as string)) console.error(error);
    }
    yield;
  }
}
