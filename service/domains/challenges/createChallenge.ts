/*
 * Starts a challenge for the current user, together with a badge row that is completed from the
 * beginning. The input is checked first, then an existing challenge ends the call with null, and
 * only after that are the two rows written.
 */
import { randomUUID } from 'node:crypto';
import { momentOf, requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { addDays } from '../../support/days.ts';
import { requireCents, requireText } from '../../validation.ts';
import { categories } from '../categories/rows.ts';
import { challengesOf, KINDS, type ChallengeData } from './challenges.ts';
import { readData } from './readData.ts';

const CATEGORY = 'transaction_category_id';

/**
 * Reads the data of a challenge without a counter. The category is optional, and null means the
 * same as leaving it out, but an id that is given must exist.
 */
function readLimit(context: ServiceContext, data: unknown): ChallengeData {
  const fields = readData(data, ['spend_limit', CATEGORY]);
  const limit = { spend_limit: requireCents('spend_limit', fields['spend_limit'], { min: 0 }) };
  if ((fields[CATEGORY] ?? null) === null) return limit;
  const category = categories(context).get(requireText(CATEGORY, fields[CATEGORY]));
  return { ...limit, [CATEGORY]: requireFound(category, CATEGORY).id };
}

/** Returns the id of the new challenge, or null if the user has ever joined one. */
export function createChallenge(
  context: ServiceContext,
  { type, data }: { type: string; data?: unknown },
): string | null {
  const { days, counter, start } = KINDS.get(type) ?? refuse('type', 'Challenge is unknown');
  // Runs before the check for existing challenges, so invalid input is refused even if the result
  // would be null. A kind with a counter accepts no data and gets its start value, for example
  // {"reviews":0}.
  const first = counter ? { ...readData(data, []), [counter]: start } : readLimit(context, data);
  if (challengesOf(context).length > 0) return null;

  const insert = context.db.prepare('INSERT INTO challenges VALUES (?, ?, ?, ?, 0, ?, ?, ?, ?, ?)');
  const [user, day, now] = [requirePerson(context), todayOf(context), momentOf(context)];
  const [id, badgeId] = [`challenge_${randomUUID()}`, `challenge_${randomUUID()}`];
  // The values are matched to columns by position, so they must follow the order in the table
  // definition. Inserting the badge first also lists it first, because challenges are read by
  // rowid.
  insert.run(badgeId, user, 'challenge_accepted', 'completed', day, null, '{}', now, day);
  insert.run(id, user, type, 'active', day, addDays(day, days), JSON.stringify(first), now, null);
  return id;
}
