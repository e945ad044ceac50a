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
} satisfies Probes;
