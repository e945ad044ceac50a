import type { IncomingHttpHeaders } from 'node:http';
import type { DatabaseSync } from 'node:sqlite';
import { digest, newSecret } from './secrets.ts';
import { findAccountByAccessToken, LIFETIME_MS, revokeTokens } from './ssoTokens.ts';
import { keepTimeZone } from './timeZone.ts';

export interface Identity {
  userId: string | null;
  sessionId: string | null;
  /**
   * Whether the caller sent an invalid session or token. If so, the response signs the user out in
   * the app.
   */
  isRefused: boolean;
}

const DAY_MS = 24 * 3600 * 1000;

interface Session {
  userId: string;
  kind: 'password' | 'sso';
  usedAt: number;
}

const NOBODY: Identity = { userId: null, sessionId: null, isRefused: false };
const REFUSED: Identity = { userId: null, sessionId: null, isRefused: true };

function header(headers: IncomingHttpHeaders, name: string): string {
  const value = headers[name];
  return (Array.isArray(value) ? value[0] : value) ?? '';
}

export function bearerToken(headers: IncomingHttpHeaders): string {
  return /^Bearer (.+)$/i.exec(header(headers, 'authorization'))?.[1] ?? '';
}

/**
 * Returns the phone's id, or null if it is `unknown`. Many phones may send `unknown`, and would
 * otherwise see each other's email addresses.
 */
export function deviceUid(headers: IncomingHttpHeaders): string | null {
  const uid = header(headers, 'x-carvolin-device-uid');
  return uid === 'unknown' ? null : uid || null;
}

function sessionHeader(headers: IncomingHttpHeaders): string {
  const value = header(headers, 'x-carvolin-session');
  return value === '0' ? '' : value;
}

export function identify(db: DatabaseSync, headers: IncomingHttpHeaders): Identity {
  const sessionId = sessionHeader(headers);
  const token = bearerToken(headers);
  if (!sessionId) {
    // During a single sign-on, the app sends its first requests with only a token, because it has
    // no session yet.
    if (!token) return NOBODY;
    const account = findAccountByAccessToken(db, token);
    return account ? { ...NOBODY, userId: account.userId } : REFUSED;
  }
  const session = db
    .prepare('SELECT user_id AS userId, kind, used_at AS usedAt FROM sessions WHERE digest = ?')
    .get(digest(sessionId)) as Session | undefined;
  if (!session) return REFUSED;
  const now = Date.now();
  const holds =
    session.kind === 'sso'
      ? findAccountByAccessToken(db, token)?.userId === session.userId
      : session.usedAt > now - LIFETIME_MS;
  if (!holds) return REFUSED;
  // Updates `used_at` at most once a day. Otherwise, every request would have to wait while another
  // process writes to the data file.
  if (session.usedAt < now - DAY_MS) {
    db.prepare('UPDATE sessions SET used_at = ? WHERE digest = ?').run(now, digest(sessionId));
  }
  return { userId: session.userId, sessionId, isRefused: false };
}

export function openSession(
  db: DatabaseSync,
  userId: string,
  kind: 'password' | 'sso',
  headers: IncomingHttpHeaders,
): string {
  const sessionId = newSecret();
  const device = deviceUid(headers);
  const now = Date.now();
  keepTimeZone(db, userId, headers);
  db.prepare(
    `INSERT INTO sessions (digest, user_id, kind, device_uid, created_at, used_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
  ).run(digest(sessionId), userId, kind, device, now, now);
  if (device) {
    db.prepare(
      'INSERT OR IGNORE INTO device_accounts (device_uid, user_id, created_at) VALUES (?, ?, ?)',
    ).run(device, userId, now);
  }
  return sessionId;
}

/** Signs out. Accepts an expired token, too, because signing out must always be possible. */
export function closeSession(db: DatabaseSync, headers: IncomingHttpHeaders): void {
  const token = bearerToken(headers);
  const closed = db
    .prepare('DELETE FROM sessions WHERE digest = ? RETURNING kind')
    .get(digest(sessionHeader(headers)));
  // A session that began with a password has no token. If the request contains one anyway, it
  // belongs to the phone's next user and must stay valid.
  if (token && closed?.['kind'] !== 'password') revokeTokens(db, token);
}

export function closeAllSessions(db: DatabaseSync, userId: string): void {
  db.prepare('DELETE FROM sessions WHERE user_id = ?').run(userId);
  db.prepare(
    'DELETE FROM sso_tokens WHERE account_id IN (SELECT id FROM velmor_accounts WHERE user_id = ?)',
  ).run(userId);
}
