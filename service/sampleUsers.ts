import type { DatabaseSync } from 'node:sqlite';
import { digestPassword } from './auth/passwords.ts';
import { householdOf, peopleOf } from './auth/householdOf.ts';
import { createUser, findUser, findUserByEmail } from './auth/users.ts';
import { findVelmorAccountByEmail } from './auth/velmorAccounts.ts';
import { userDayOf, type ServiceContext } from './context.ts';
import { discover, inOrder, joinByName } from './discover.ts';
import type { Samples, SampleUser } from './domain.ts';
import { sampleSignIn } from './sampleSignIn.ts';
import { forget } from './support/once.ts';

let users: Map<string, SampleUser> | undefined;

export function sampleUsers(): Map<string, SampleUser> {
  if (users) return users;
  const found = discover<Samples>('samples');
  const all = joinByName(found, (samples) => samples.users);
  for (const { file, value } of found) {
    const names = Object.keys(value.additions ?? {});
    const unknown = names.find((name) => name !== 'everyone' && !all.has(name));
    if (unknown) throw new Error(`${file}: no domain has the sample user ${unknown}`);
  }
  return (users = all);
}

const signUpTime = (user: SampleUser, today: string) =>
  `${user.since?.(today) ?? today}T15:00:00.000Z`;

let passwordDigest: string | undefined;

/**
 * Deletes all sample users except those who share a household with someone who signed up. If such a
 * sample user were deleted, that person could lose data, too.
 */
export function removeSampleUsers(db: DatabaseSync): void {
  const ids = db
    .prepare('SELECT user_id FROM sample_users')
    .all()
    .map((row) => row['user_id']);
  const isShared = (id: string) =>
    peopleOf(db, householdOf(db, id)).some((one) => !ids.includes(one));
  for (const id of (ids as string[]).filter((one) => !isShared(one))) {
    db.prepare('DELETE FROM velmor_accounts WHERE user_id = ?').run(id);
    db.prepare('DELETE FROM users WHERE id = ?').run(id);
  }
}

/**
 * Creates only the sign-ins of the sample users, which is fast. The data of each user is created at
 * their first request.
 */
export function registerSampleUsers(db: DatabaseSync, today: string): void {
  passwordDigest ??= digestPassword(sampleSignIn.password);
  for (const [name, user] of sampleUsers()) {
    const email = `${name}@example.com`;
    // Deletes a Velmor account with this address that belongs to no user any more, because the new
    // sample user gets a new one.
    db.prepare('DELETE FROM velmor_accounts WHERE email = ? AND user_id IS NULL').run(email);
    if (findUser(db, `user_${name}`) ?? findUserByEmail(db, email)) continue;
    const id = createUser(db, {
      id: `user_${name}`,
      email,
      name: user.name,
      passwordDigest,
      createdAt: signUpTime(user, today),
      hasVelmorAccount: findVelmorAccountByEmail(db, email) === undefined,
    });
    db.prepare('INSERT INTO sample_users (user_id, name) VALUES (?, ?)').run(id, name);
  }
}

export function sampleNameOf(db: DatabaseSync, userId: string | null): string | null {
  const row = db.prepare('SELECT name FROM sample_users WHERE user_id = ?').get(userId);
  return (row?.['name'] as string | undefined) ?? null;
}

/** Creates a sample user's data, unless it exists already. Must be called inside a transaction. */
export function fillSampleUser(context: ServiceContext): void {
  const sample = userDayOf(context);
  const { db, userId, today } = sample;
  const name = db
    .prepare(
      'UPDATE sample_users SET is_filled = 1 WHERE user_id = ? AND is_filled = 0 RETURNING name',
    )
    .get(userId)?.['name'] as string | undefined;
  if (!name) return;
  const user = sampleUsers().get(name)!;
  // The sample data always ends today, even if the user was registered long ago. So the sign-up
  // date is set again to match.
  db.prepare(
    'UPDATE users SET created_at = ?1, terms_accepted_at = ?1, onboarded_at = ?1 WHERE id = ?2',
  ).run(signUpTime(user, today), userId);
  user.make?.(sample);
  for (const { value } of inOrder(discover<Samples>('samples'))) {
    for (const add of [value.additions?.['everyone'], value.additions?.[name]]) {
      forget(context);
      add?.(sample);
    }
  }
}
