import { createHash } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import type { RestRequest } from '../service.ts';
import { digest, newSecret } from './secrets.ts';

const REQUEST_LIFETIME_MS = 3600 * 1000;
const CODE_LIFETIME_MS = 60 * 1000;

/** An attempt to sign in or sign up on the service's web pages. */
export interface SsoRequest {
  redirectUri: string;
  codeChallenge: string;
  state: string;
  email: string;
  firstName: string;
  lastName: string;
  isDark: number;
}

/**
 * Whether the sign-in code may be sent to `redirectUri`. Anyone with the code can sign in as the
 * user, so only the service itself may receive it. Not even a link to the app is allowed, because
 * other apps on the phone can open such links, too.
 */
export function isAllowedRedirect(
  redirectUri: string,
  { service, origin }: Pick<RestRequest, 'service' | 'origin'>,
): boolean {
  return service.origins.includes(origin) && redirectUri === `${origin}/sso/callback`;
}

export function createSsoRequest(db: DatabaseSync, request: SsoRequest): string {
  const id = newSecret();
  const now = Date.now();
  db.prepare('DELETE FROM sso_requests WHERE created_at < ?').run(now - REQUEST_LIFETIME_MS);
  db.prepare(
    `INSERT INTO sso_requests (digest, redirect_uri, code_challenge, state, email, first_name,
       last_name, is_dark, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  ).run(
    digest(id),
    request.redirectUri,
    request.codeChallenge,
    request.state,
    request.email,
    request.firstName,
    request.lastName,
    request.isDark,
    now,
  );
  return id;
}

export function findSsoRequest(db: DatabaseSync, id: string): SsoRequest | undefined {
  return db
    .prepare(
      `SELECT redirect_uri AS redirectUri, code_challenge AS codeChallenge, state, email,
         first_name AS firstName, last_name AS lastName, is_dark AS isDark
       FROM sso_requests WHERE digest = ? AND created_at > ?`,
    )
    .get(digest(id), Date.now() - REQUEST_LIFETIME_MS) as SsoRequest | undefined;
}

/**
 * Ends a successful attempt to sign in. Returns the address that passes a new sign-in code to the
 * app.
 */
export function finishSsoRequest(
  db: DatabaseSync,
  id: string,
  request: SsoRequest,
  accountId: string,
): string {
  const code = newSecret();
  db.prepare('DELETE FROM sso_requests WHERE digest = ?').run(digest(id));
  db.prepare(
    `INSERT INTO sso_codes (digest, redirect_uri, code_challenge, account_id, expires_at)
     VALUES (?, ?, ?, ?, ?)`,
  ).run(
    digest(code),
    request.redirectUri,
    request.codeChallenge,
    accountId,
    Date.now() + CODE_LIFETIME_MS,
  );
  return `${request.redirectUri}?${new URLSearchParams({ code, state: request.state })}`;
}

/**
 * Exchanges a sign-in code for the id of its Velmor account. Each code works only once, even if the
 * exchange fails.
 */
export function exchangeSsoCode(
  db: DatabaseSync,
  { code, verifier, redirectUri }: { code: string; verifier: string; redirectUri: string },
): string | null {
  const row = db
    .prepare(
      `DELETE FROM sso_codes WHERE digest = ?
       RETURNING account_id AS accountId, redirect_uri AS redirectUri,
         code_challenge AS codeChallenge, expires_at AS expiresAt`,
    )
    .get(digest(code)) as
    | { accountId: string; redirectUri: string; codeChallenge: string; expiresAt: number }
    | undefined;
  const challenge = createHash('sha256').update(verifier).digest('base64url');
  const isGood =
    row &&
    row.expiresAt > Date.now() &&
    row.redirectUri === redirectUri &&
    row.codeChallenge === challenge;
  return isGood ? row.accountId : null;
}
