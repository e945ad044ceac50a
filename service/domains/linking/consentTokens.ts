import type { DatabaseSync } from 'node:sqlite';
import { isStillIn } from '../../auth/householdOf.ts';
import { sealTimed, unsealTimed } from '../../support/seal.ts';

/** A list of institutions may stay open for long, and its addresses have to work all the time. */
const LIFETIME_MS = 24 * 60 * 60 * 1000;

/** Opens a bank's own pages, on which the user lets the app read. */
export interface ConsentToken {
  userId: string;
  /** Who asked for it. */
  personId: string;
  institutionId: string;
  /** The user's connections to this bank are to work again, rather than one more be made. */
  isRepair: boolean;
  /** What the app wants the connection for. */
  purpose?: string | null | undefined;
  /** Where the app runs in a browser; null on a phone. */
  appOrigin: string | null;
}

const REPAIRS = new Set(['update_accounts', 'reconnect', 'reconnect_update_accounts']);

export const isRepair = (purpose: string | null | undefined): boolean => REPAIRS.has(purpose ?? '');

export const sealConsentToken = (db: DatabaseSync, token: ConsentToken): string =>
  sealTimed(db, 'bank-pages', token, LIFETIME_MS);

export function readConsentToken(db: DatabaseSync, token: string): ConsentToken | null {
  const consent = unsealTimed<ConsentToken>(db, 'bank-pages', token);
  return consent && isStillIn(db, consent.userId, consent.personId) ? consent : null;
}
