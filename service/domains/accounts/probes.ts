/*
 * Supplies ids, accepted words and prepared data for probing the accounts part of the API. Ids for
 * changes to manual accounts and balances come from queries limited to the source `manual`,
 * because `requireManual` refuses the others.
 */
import { hideAccount } from './hiddenHistory.ts';
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    account: { sql: 'SELECT id FROM accounts WHERE user_id = ?', names: ['accountIdIsIn'] },
    masterAccount: {
      sql: 'SELECT id FROM master_accounts WHERE user_id = ?',
      names: ['UnlinkMasterAccountInput.id'],
    },
    manualAccount: {
      sql: `SELECT id FROM accounts WHERE user_id = ? AND source = 'manual'`,
      names: [
        'CreateManualAccountBalanceInput.accountNodeId',
        'DeleteManualAccountInput.accountNodeId',
      ],
    },
    accountBalance: {
      sql: `SELECT 'balance_' || account_balances.id FROM account_balances
  JOIN accounts ON accounts.id = account_id WHERE user_id = ? AND accounts.source = 'manual'`,
    },
    institution: { sql: 'SELECT id FROM institutions' },
  },
  // Creates states such as a custom name, an account outside net worth and a dismissed link error.
  prepare({ db }) {
    db.exec(`
      UPDATE accounts SET custom_name = 'Holidays', include_in_net_worth = 0
        WHERE id = 'account_sam_savings';
      UPDATE master_accounts SET error_dismissed_at = created_at WHERE id = 'connection_sam_summit';
    `);
    // With `false`, the past transactions stay visible.
    hideAccount(db, 'account_sam_brokerage', false);
  },
  words: {
    'UpdateAccountInput.customType': ['saving'],
  },
} satisfies Probes;
