import { householdOf } from './auth/householdOf.ts';
import { findUser } from './auth/users.ts';
import {
  apart,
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
 * Lives through the next day that has passed for somebody, all of it or nothing. Answers whether
 * there was one. Who has flown west is in a day that has passed already.
 */
function passNextDay(context: ServiceContext): boolean {
  const { db, userId, today } = userDayOf(context);
  const lastDay = () =>
    db.prepare('SELECT last_day FROM lived_days WHERE user_id = ?').get(userId)?.['last_day'] as
      string | undefined;
  if ((lastDay() ?? '') >= today) return false;
  return inTransaction(db, () => {
    fillSampleUser(context);
    // Asked again within the transaction: two services may run on one file.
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

/** Brings one user's own data up to now. It rests after each day, so that others can go first. */
function* passTime(context: ServiceContext): Generator<void> {
  while (passNextDay(context)) yield;
  for (const domain of domains()) {
    forget(context);
    domain.onRequest?.(userDayOf(context));
  }
}

/**
 * Brings a person and their household up to now: makes a sample's data at its first use, lives
 * through the days since the last request, and does what has become due. Nobody else's is touched.
 */
export function catchUp(context: ServiceContext): void {
  const personId = requirePerson(context);
  for (const userId of new Set([householdOf(context.db, personId), personId])) {
    // Or a partner's days would be lived through in the owner's household once more.
    Array.from(passTime(apart(context, userId)));
  }
  forget(context);
}

/** The same for all who have used the app, whether or not they open it: mails leave on their day. */
export function* catchUpAll(context: ServiceContext): Generator<void> {
  for (const { user_id: userId } of context.db.prepare('SELECT user_id FROM lived_days').all()) {
    try {
      yield* passTime(apart(context, userId as string));
    } catch (error) {
      // One user whose day fails stops nobody else's. Who was deleted meanwhile has no days left.
      if (findUser(context.db, userId as string)) console.error(error);
    }
    yield;
  }
}
