/**
 * Defines the tables for banks, a household's connections to them, and the accounts of each
 * connection with their balances and holdings. Deleting a connection also deletes its accounts,
 * and with them their balances and holdings. `unlinked_accounts` therefore has no reference to
 * `accounts`: its rows must outlive the accounts, so they have to be copied before the connection
 * is deleted, and they find their account again by the same id. An institution can't be deleted
 * while a connection refers to it. Amounts of money are whole cents, so $32.15 is 3215. An account
 * has at most one balance per day.
 */
export default `
  CREATE TABLE institutions (
    id TEXT PRIMARY KEY,
    name TEXT NOT NULL,
    short_name TEXT NOT NULL,
    url TEXT,
    status TEXT NOT NULL,
    transaction_update_status TEXT NOT NULL,
    source TEXT NOT NULL,
    enabled INTEGER NOT NULL,
    oauth_enabled INTEGER NOT NULL,
    plaid_institution_id TEXT,
    light_color TEXT NOT NULL,
    primary_color TEXT NOT NULL,
    features TEXT NOT NULL,
    popularity INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE master_accounts (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    institution_id TEXT NOT NULL REFERENCES institutions (id),
    new_institution_id TEXT REFERENCES institutions (id),
    status TEXT NOT NULL,
    meta_status TEXT NOT NULL,
    source TEXT NOT NULL,
    last_fetch TEXT,
    error_dismissed_at TEXT,
    attributes TEXT NOT NULL,
    created_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX master_accounts_by_user ON master_accounts (user_id);

  CREATE TABLE accounts (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    master_account_id TEXT NOT NULL REFERENCES master_accounts (id) ON DELETE CASCADE,
    name TEXT NOT NULL,
    custom_name TEXT,
    number TEXT,
    category TEXT NOT NULL,
    custom_type TEXT NOT NULL,
    source TEXT NOT NULL,
    enabled INTEGER NOT NULL DEFAULT 1,
    -- The last day whose transactions are shown although the account is hidden. NULL if none are
    -- shown, or if the account is not hidden.
    shown_to TEXT,
    applicable INTEGER NOT NULL DEFAULT 1,
    include_in_net_worth INTEGER NOT NULL DEFAULT 1,
    balance INTEGER NOT NULL,
    credit_limit INTEGER,
    statement_balance INTEGER,
    payment_due_date TEXT,
    apr REAL,
    original_amount INTEGER,
    origination_date TEXT,
    manual_debt_type TEXT,
    loan_kind TEXT,
    position INTEGER NOT NULL,
    created_at TEXT NOT NULL,
    -- The last day that the bank has delivered. NULL if no bank delivers data for the account.
    delivered_to TEXT
  ) STRICT;
  CREATE INDEX accounts_by_user ON accounts (user_id);
  CREATE INDEX accounts_by_master_account ON accounts (master_account_id);

  -- What the user has set for accounts whose bank is unlinked. Restored when the bank is linked
  -- again.
  CREATE TABLE unlinked_accounts (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    custom_name TEXT,
    custom_type TEXT NOT NULL,
    enabled INTEGER NOT NULL,
    shown_to TEXT,
    include_in_net_worth INTEGER NOT NULL,
    position INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE account_balances (
    id INTEGER PRIMARY KEY,
    account_id TEXT NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
    date TEXT NOT NULL,
    balance INTEGER NOT NULL,
    source TEXT,
    UNIQUE (account_id, date)
  ) STRICT;

  CREATE TABLE holdings (
    account_id TEXT NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
    ticker TEXT,
    name TEXT NOT NULL,
    quantity REAL,
    share REAL NOT NULL,
    type TEXT NOT NULL
  ) STRICT;
  CREATE INDEX holdings_by_account ON holdings (account_id);
`;
