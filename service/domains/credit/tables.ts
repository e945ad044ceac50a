/**
 * Holds the SQL that creates the credit tables, each of which ties its rows to a user and deletes
 * them with that user. Where `user_id` alone is the primary key, a new row replaces the old one,
 * so a user has one current report. Its entries are rewritten with it and are read in `rowid`
 * order, so that table must keep its rowids. Aliases refer to accounts by hash without a foreign
 * key, and therefore outlast the rewriting of the entries. STRICT tables enforce the column types,
 * so flags are stored as 0 or 1.
 */
export default `
  -- Credit data that does not come from linked banks, as JSON of the type FileFacts.
  CREATE TABLE credit_files (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    facts TEXT NOT NULL
  ) STRICT;

  -- All accounts of linked banks that the bureau has ever listed. It still lists them after the
  -- bank is unlinked.
  CREATE TABLE bureau_accounts (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    account_id TEXT NOT NULL,
    -- The account as it was last listed, as JSON.
    listed TEXT NOT NULL,
    PRIMARY KEY (user_id, account_id)
  ) STRICT;

  -- Disenrolling keeps the row, because the number of failures and the lock still apply.
  CREATE TABLE credit_subscriptions (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    source TEXT,
    is_verified INTEGER NOT NULL DEFAULT 0,
    address TEXT,
    enrollment_path TEXT,
    identity_check TEXT,
    has_tried_again INTEGER NOT NULL DEFAULT 0,
    questions TEXT,
    sets_asked INTEGER NOT NULL DEFAULT 0,
    failures INTEGER NOT NULL DEFAULT 0,
    locked_until TEXT,
    fulfillment_failed_at TEXT
  ) STRICT;

  CREATE TABLE credit_reports (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    issued_on TEXT NOT NULL,
    document TEXT NOT NULL
  ) STRICT;

  -- The accounts on the issued report. account_id is NULL if the account was never linked.
  CREATE TABLE credit_report_entries (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    hash TEXT NOT NULL,
    account_id TEXT,
    PRIMARY KEY (user_id, hash)
  ) STRICT;
  CREATE INDEX credit_report_entries_by_account ON credit_report_entries (account_id);

  CREATE TABLE credit_aliases (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    account_hash TEXT NOT NULL,
    alias TEXT NOT NULL,
    PRIMARY KEY (user_id, account_hash)
  ) STRICT;

  CREATE TABLE credit_scores (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    date TEXT NOT NULL,
    score TEXT NOT NULL,
    PRIMARY KEY (user_id, date)
  ) STRICT;

  CREATE TABLE credit_alerts (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    date TEXT NOT NULL,
    document TEXT NOT NULL,
    is_read INTEGER NOT NULL DEFAULT 0
  ) STRICT;
  CREATE INDEX credit_alerts_by_user ON credit_alerts (user_id, date);
`;
