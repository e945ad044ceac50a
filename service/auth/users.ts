import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { digestPassword } from './passwords.ts';

export interface StoredUser {
  id: string;
  email: string;
  name: string;
  firstName: string;
  lastName: string;
  phone: string | null;
  /** A calendar day, such as `1990-12-31`. */
  birthday: string | null;
  passwordDigest: string | null;
  termsAcceptedAt: string | null;
  onboardedAt: string | null;
  /** A JSON list of texts; "ccpa" means that the user opted out of data sharing. */
  dataSharingPreferences: string;
  createdAt: string;
}

export interface NewUser {
  id?: string;
  email: string;
  name: string;
  firstName?: string;
  lastName?: string;
  phone?: string | null;
  birthday?: string | null;
  /** Not needed if the user signs in with a Velmor account that already exists. */
  password?: string | null;
  /**
   * The hash to store instead of a hash of `password`. Saves time if many users get the same
   * password.
   */
  passwordDigest?: string;
  /**
   * Whether to create a Velmor account with the same email address and password. Defaults to true.
   */
  hasVelmorAccount?: boolean;
  /** Null if the user has not finished signing up. */
  termsAcceptedAt?: string | null;
  onboardedAt?: string | null;
  createdAt?: string;
}

const COLUMNS = `id, email, name, first_name AS firstName, last_name AS lastName, phone, birthday,
  password_digest AS passwordDigest, terms_accepted_at AS termsAcceptedAt,
  onboarded_at AS onboardedAt, data_sharing_preferences AS dataSharingPreferences,
  created_at AS createdAt`;

export function createUser(db: DatabaseSync, user: NewUser): string {
  const id = user.id ?? `user_${randomUUID()}`;
  const createdAt = user.createdAt ?? new Date().toISOString();
  const email = user.email.trim().toLowerCase();
  const [first = '', ...rest] = user.name.trim().split(/\s+/);
  const firstName = user.firstName ?? first;
  const lastName = user.lastName ?? rest.join(' ');
  const passwordDigest = user.password
    ? digestPassword(user.password)
    : (user.passwordDigest ?? null);
  db.prepare(
    `INSERT INTO users (id, email, name, first_name, last_name, phone, birthday, password_digest,
       terms_accepted_at, onboarded_at, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  ).run(
    id,
    email,
    user.name.trim(),
    firstName,
    lastName,
    user.phone ?? null,
    user.birthday ?? null,
    passwordDigest,
    user.termsAcceptedAt === undefined ? createdAt : user.termsAcceptedAt,
    user.onboardedAt === undefined ? createdAt : user.onboardedAt,
    createdAt,
  );
  if (user.hasVelmorAccount ?? true) {
    db.prepare(
      `INSERT INTO velmor_accounts (id, email, first_name, last_name, password_digest, user_id,
         created_at)
       VALUES (?, ?, ?, ?, ?, ?, ?)`,
    ).run(`velmor_${randomUUID()}`, email, firstName, lastName, passwordDigest, id, createdAt);
  }
  return id;
}

export function findUser(db: DatabaseSync, id: string): StoredUser | undefined {
  return db.prepare(`SELECT ${COLUMNS} FROM users WHERE id = ?`).get(id) as StoredUser | undefined;
}

export function findUserByEmail(db: DatabaseSync, email: string): StoredUser | undefined {
  return db.prepare(`SELECT ${COLUMNS} FROM users WHERE email = ?`).get(email.trim()) as
    StoredUser | undefined;
}

export function saveSignupAnswers(
  db: DatabaseSync,
  userId: string,
  { signup_intent: intent, signup_goals: goals }: Record<string, unknown>,
): void {
  db.prepare('UPDATE users SET signup_answers = ? WHERE id = ?').run(
    JSON.stringify({ intent: intent ?? [], goals: goals ?? [] }),
    userId,
  );
}
