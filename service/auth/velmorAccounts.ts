/*
 * Reads and writes the `velmor_accounts` table, whose rows can exist without a user of this app.
 * An account made by `createVelmorAccount` gets its user in a second step, when
 * `joinVelmorAccount` receives the returned id.
 */
import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';

/**
 * An account for signing in to all of the company's products. `userId` is null if the account is
 * not connected to a user of this app.
 */
export interface VelmorAccount {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  passwordDigest: string | null;
  userId: string | null;
}

/**
 * The aliases must match the fields of `VelmorAccount`, because the finders cast the rows without
 * checking them. A new field needs a column here too.
 */
const SELECT = `SELECT id, email, first_name AS firstName, last_name AS lastName,
  password_digest AS passwordDigest, user_id AS userId FROM velmor_accounts`;

export function findVelmorAccount(db: DatabaseSync, id: string): VelmorAccount | undefined {
  return db.prepare(`${SELECT} WHERE id = ?`).get(id) as VelmorAccount | undefined;
}

export function findVelmorAccountByEmail(
  db: DatabaseSync,
  email: string,
): VelmorAccount | undefined {
  return db.prepare(`${SELECT} WHERE email = ?`).get(email.trim()) as VelmorAccount | undefined;
}

export function findVelmorAccountOfUser(
  db: DatabaseSync,
  userId: string,
): VelmorAccount | undefined {
  return db.prepare(`${SELECT} WHERE user_id = ?`).get(userId) as VelmorAccount | undefined;
}

/**
 * Stores `passwordDigest` as given, so the caller must hash the password first.
 */
export function createVelmorAccount(
  db: DatabaseSync,
  account: { email: string; firstName: string; lastName: string; passwordDigest: string },
): string {
  const id = `velmor_${randomUUID()}`;
  db.prepare(
    `INSERT INTO velmor_accounts (id, email, first_name, last_name, password_digest, created_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
  ).run(
    id,
    account.email.trim().toLowerCase(),
    account.firstName,
    account.lastName,
    account.passwordDigest,
    new Date().toISOString(),
  );
  return id;
}

/**
 * Replaces a user id that is already set. An unknown `accountId` matches no row, and nothing
 * reports that.
 */
export function joinVelmorAccount(db: DatabaseSync, accountId: string, userId: string): void {
  db.prepare('UPDATE velmor_accounts SET user_id = ? WHERE id = ?').run(userId, accountId);
}
