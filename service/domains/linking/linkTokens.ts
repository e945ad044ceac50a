import type { DatabaseSync } from 'node:sqlite';
import { isStillIn } from '../../auth/householdOf.ts';
import { digest } from '../../auth/secrets.ts';
import { sealTimed, unsealTimed } from '../../support/seal.ts';

const LIFETIME_MS = 30 * 60 * 1000;

/** Opens the bank window. */
export interface LinkToken {
  userId: string;
  /** Who asked for it. */
  personId: string;
  /** Without one the user chooses in the window. */
  institutionId: string | null;
  /** The connection that is repaired or extended. */
  masterAccountId: string | null;
  isDark: boolean;
}

/** Shows that a user has signed in to a bank. */
export interface PublicToken {
  userId: string;
  /** Who signed in, where that may be the partner. */
  personId?: string;
  /** By which name, as a digest: some have a second one, as for their business. */
  username?: string;
  institutionId: string;
  masterAccountId: string | null;
}

/** Phones like to begin it with a capital letter. */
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
