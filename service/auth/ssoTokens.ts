import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { digest, isSignedBy, newSecret, sign } from './secrets.ts';
import { findVelmorAccount, type VelmorAccount } from './velmorAccounts.ts';

export const DEFAULT_TOKEN_LIFETIME_SECONDS = 3600;

// The time for which an old refresh token still works after the phone has used a new one. Without
// it, two overlapping refreshes could sign the user out.
const REUSE_LEEWAY_MS = 60_000;

/** A sign-in expires after this time without use. */
export const LIFETIME_MS = 45 * 24 * 3600 * 1000;

export interface TokenAnswer {
  access_token: string;
  refresh_token: string;
  id_token: string;
  token_type: 'Bearer';
  expires_in: number;
}

interface TokenRow {
  /** The `rowid`, which is higher for newer tokens. */
  place: number;
  family: string;
  accountId: string;
  expiresAt: number;
  rotatedAt: number | null;
  issuedAt: number;
}

const SELECT = `SELECT rowid AS place, family, account_id AS accountId, expires_at AS expiresAt,
  rotated_at AS rotatedAt, issued_at AS issuedAt FROM sso_tokens`;

function identityToken(db: DatabaseSync, account: VelmorAccount, expiresAt: number): string {
  const encode = (part: unknown) => Buffer.from(JSON.stringify(part)).toString('base64url');
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({
    sub: account.id,
    email: account.email,
    given_name: account.firstName,
    family_name: account.lastName,
    exp: Math.floor(expiresAt / 1000),
  })}`;
  return `${content}.${sign(db, content)}`;
}

export function issueTokens(
  db: DatabaseSync,
  accountId: string,
  lifetimeSeconds: number,
  family: string = randomUUID(),
): TokenAnswer {
  const account = findVelmorAccount(db, accountId);
  if (!account) throw new Error('No such account');
  const accessToken = newSecret();
  const refreshToken = newSecret();
  const now = Date.now();
  const expiresAt = now + lifetimeSeconds * 1000;
  db.prepare('DELETE FROM sso_tokens WHERE issued_at < ?').run(now - LIFETIME_MS);
  db.prepare(
    `INSERT INTO sso_tokens (access_digest, refresh_digest, family, account_id, expires_at,
       issued_at) VALUES (?, ?, ?, ?, ?, ?)`,
  ).run(digest(accessToken), digest(refreshToken), family, accountId, expiresAt, now);
  return {
    access_token: accessToken,
    refresh_token: refreshToken,
    id_token: identityToken(db, account, expiresAt),
    token_type: 'Bearer',
    expires_in: lifetimeSeconds,
  };
}

/**
 * Marks a sign-in's tokens as replaced if they are older than the given one. Call this only when
 * the phone uses the given token. Until then, the phone may not have received it and may still need
 * an older one.
 */
function retireOlder(db: DatabaseSync, { family, place }: TokenRow): void {
  const older = 'family = :family AND rowid < :place AND rotated_at IS NULL';
  // An `UPDATE` waits while another process writes to the data file. Most requests can skip it,
  // because they find no older token.
  if (!db.prepare(`SELECT 1 FROM sso_tokens WHERE ${older}`).get({ family, place })) return;
  db.prepare(`UPDATE sso_tokens SET rotated_at = :now WHERE ${older}`).run({
    now: Date.now(),
    family,
    place,
  });
}

/**
 * Exchanges a refresh token for new tokens. The old token still works for one minute after the
 * first use of a new one. Using the old token later ends the whole sign-in, because somebody may
 * have stolen it.
 */
export function refreshTokens(
  db: DatabaseSync,
  refreshToken: string,
  lifetimeFor: (account: VelmorAccount) => number,
): TokenAnswer | null {
  const row = db.prepare(`${SELECT} WHERE refresh_digest = ?`).get(digest(refreshToken)) as
    TokenRow | undefined;
  const now = Date.now();
  if (!row || row.issuedAt < now - LIFETIME_MS) return null;
  if (row.rotatedAt !== null && row.rotatedAt < now - REUSE_LEEWAY_MS) {
    db.prepare('DELETE FROM sso_tokens WHERE family = ?').run(row.family);
    return null;
  }
  const account = findVelmorAccount(db, row.accountId);
  if (!account) return null;
  retireOlder(db, row);
  return issueTokens(db, row.accountId, lifetimeFor(account), row.family);
}

export function findAccountByAccessToken(
  db: DatabaseSync,
  accessToken: string,
): VelmorAccount | undefined {
  const row = db.prepare(`${SELECT} WHERE access_digest = ?`).get(digest(accessToken)) as
    TokenRow | undefined;
  if (!row || row.expiresAt <= Date.now()) return undefined;
  retireOlder(db, row);
  return findVelmorAccount(db, row.accountId);
}

export function findAccountByIdentityToken(
  db: DatabaseSync,
  idToken: string,
): VelmorAccount | undefined {
  const [header = '', payload = '', signature = ''] = idToken.split('.');
  if (!isSignedBy(db, `${header}.${payload}`, signature)) return undefined;
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as {
    sub: string;
    exp: number;
  };
  return claims.exp * 1000 > Date.now() ? findVelmorAccount(db, claims.sub) : undefined;
}

export function revokeTokens(db: DatabaseSync, accessToken: string): void {
  db.prepare(
    `DELETE FROM sso_tokens
     WHERE family = (SELECT family FROM sso_tokens WHERE access_digest = ?)`,
  ).run(digest(accessToken));
}
