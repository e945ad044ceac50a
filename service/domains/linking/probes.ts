/*
 * Supplies ids, sealed tokens, page addresses and form posts for trying out the linking domain,
 * mostly for the sample user Sam. `prepare` adds the Apple Card rows that the `statementAccount`
 * query looks for, so it belongs before that query. The id and the public token of an update both
 * select their connection with one shared clause, because `plaidLinkUpdate` refuses a login that
 * names a different connection.
 */
import type { DatabaseSync } from 'node:sqlite';
import type { Probes } from '../../domain.ts';
import { institutionId } from '../accounts/institutions.ts';
import { sealConsentToken } from './consentTokens.ts';
import { sealLinkToken, sealPublicToken } from './linkTokens.ts';

/**
 * In SQLite, the comparison gives 1 or 0, so descending order puts broken connections first. If
 * none is broken, the first row is simply a working one.
 */
const BROKEN_FIRST = `FROM master_accounts WHERE user_id = ? ORDER BY meta_status = 'requires_attention' DESC`;

/**
 * A null `masterAccountId` means a sign-in for a new link. `plaidLinkUpdate` would refuse this
 * token, as it matches no connection.
 */
const signInAt = (db: DatabaseSync, userId: string, bank: string) =>
  sealPublicToken(db, { userId, institutionId: institutionId(bank), masterAccountId: null });

const SAM = { userId: 'user_sam', personId: 'user_sam' };

function repairOf(db: DatabaseSync): string {
  const bank = db.prepare(`SELECT id, institution_id ${BROKEN_FIRST}`).get('user_sam')!;
  return sealLinkToken(db, {
    ...SAM,
    institutionId: bank['institution_id'] as string,
    masterAccountId: bank['id'] as string,
    isDark: true,
  });
}

const consentOf = (db: DatabaseSync) =>
  sealConsentToken(db, {
    ...SAM,
    institutionId: 'institution_apple_card',
    isRepair: false,
    appOrigin: null,
  });

export default {
  ids: {
    brokenBank: {
      sql: `SELECT id ${BROKEN_FIRST}`,
      names: ['PlaidLinkUpdateInput.masterAccountId'],
    },
    statementAccount: {
      sql: `SELECT id FROM accounts WHERE user_id = ? AND source = 'applecard_csv'`,
      names: ['ImportAppleCardTransactionsInput.accountId'],
    },
  },
  prepare({ db }) {
    // The connection goes in before the account that refers to it. The source `applecard_csv` is
    // the same one that `createAppleCardAccount` writes.
    db.exec(`
      UPDATE master_accounts SET source = 'akoya' WHERE id = 'connection_sam_northline';
      INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source, attributes, created_at)
        VALUES ('connection_statements-user_sam_apple_card', 'user_sam', '${institutionId('apple_card')}', 'ok', 'ok',
          'applecard_csv', '["active"]', '2026-12-01T12:00:00Z');
      INSERT INTO accounts (id, user_id, master_account_id, name, category, custom_type, source, balance, position, created_at)
        VALUES ('account_statements-user_sam_apple_card', 'user_sam', 'connection_statements-user_sam_apple_card', 'Apple Card', 'credit', 'credit',
          'applecard_csv', 0, 50, '2026-12-01T12:00:00Z')`);
  },
  values: {
    'PlaidLinkCreateInput.publicToken': (db: DatabaseSync, userId: string) =>
      signInAt(db, userId, 'oakhurst'),
    'PlaidLinkUpdateInput.publicToken'(db: DatabaseSync, userId: string) {
      const bank = db.prepare(`SELECT id, institution_id ${BROKEN_FIRST}`).get(userId);
      // Depends on the column order of the SELECT: first the id, then the institution. Without a
      // row, both are undefined and no token is made.
      const [masterAccountId, institution] = Object.values(bank ?? {}) as string[];
      return (
        masterAccountId &&
        sealPublicToken(db, { userId, institutionId: institution!, masterAccountId })
      );
    },
  },
  words: {
    // Links two banks again: Meridian, which has a hidden account, and Crestline, whose connection
    // is broken.
    'PlaidLinkCreateInput.publicToken': (db, userId) =>
      ['meridian', 'crestline'].map((bank) => signInAt(db, userId, bank)),
  },
  notIds: ['issueId'],
  addresses({ db }) {
    const token = sealLinkToken(db, {
      ...SAM,
      institutionId: null,
      masterAccountId: null,
      isDark: false,
    });
    return {
      [`/bank-link?token=${token}`]: {},
      [`/bank-link?token=${repairOf(db)}`]: {},
      [`/sso/link?token=${consentOf(db)}`]: {},
    };
  },
  // Sends invalid forms: two with an expired login, and one without a username.
  posts: ({ db }) => [
    ['/bank-link/code', { token: repairOf(db), login: 'old' }],
    ['/bank-link/share', { token: repairOf(db), login: 'old' }],
    ['/sso/link', { token: consentOf(db), username: ' ' }],
  ],
} satisfies Probes;
