import type { DatabaseSync } from 'node:sqlite';
import { isStillIn } from '../../auth/householdOf.ts';
import { digest } from '../../auth/secrets.ts';
import { sealTimed, unsealTimed } from '../../support/seal.ts';

const LIFETIME_MS = 30 * 60 * 1000;

/** The content of a token that opens the window in which a user links a bank. */
export interface LinkToken {
  userId: string;
  /** The person who opens the window. */
  personId: string;
  /** The bank to sign in to. If null, the user chooses one. */
  institutionId: string | null;
  /** The connection to repair or extend. If null, a new one is added. */
  masterAccountId: string | null;
  isDark: boolean;
}

/** The content of a token that proves that a user has signed in to a bank. */
export interface PublicToken {
  userId: string;
  /** The person who signed in. Defaults to `userId`, the owner of the household. */
  personId?: string;
  /**
   * A digest of the username at the bank. Some people have two usernames at the same bank, for
   * example one for their business.
   */
  username?: string;
  institutionId: string;
  masterAccountId: string | null;
}

/** Ignores case, because phones capitalize the first letter. */
export const digestUsername = (name: string): string => digest(name.toLowerCase());

export const sealLinkToken = (db: DatabaseSync, token: LinkToken): string =>
  sealTimed(db, 'bank-link', token, LIFETIME_MS);

export function readLinkToken(db: DatabaseSync, token: string): LinkToken | null {
  const link = unsealTimed<LinkToken>(db, 'bank-link', token);
  return link && isStillIn(db, link.userId, link.personId) ? link : null;
}

export const sealPublicToken = (db: DatabaseSync, token: PublicToken): string =>
  sealTimed(db, 'bank-login', token, LIFETIME_MS);

export const readPublicToken = (db: DatabaseSync, token: string): PublicToken | null =>
  unsealTimed(db, 'bank-login', token);
