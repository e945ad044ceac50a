import type { DatabaseSync } from 'node:sqlite';
import { isStillIn } from '../../auth/householdOf.ts';
import { sealTimed, unsealTimed } from '../../support/seal.ts';

/** A list of banks may stay open for hours, and its links must keep working. */
const LIFETIME_MS = 24 * 60 * 60 * 1000;

/**
 * The content of a token that opens a bank's own pages. There, the user allows the app to read
 * their accounts.
 */
export interface ConsentToken {
  userId: string;
  /**
   * The person who opens the bank's pages: the owner of the household (`userId`) or their partner.
   */
  personId: string;
  institutionId: string;
  /** Whether to repair the user's connections to this bank, instead of adding another one. */
  isRepair: boolean;
  /** Why the app links the bank, such as `onboarding_transactions`. */
  purpose?: string | null | undefined;
  /**
   * The address to which the bank's page sends the result if the app runs in a browser. Null on a
   * phone.
   */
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
