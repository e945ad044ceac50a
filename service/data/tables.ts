/*
 * Lays out the SQLite tables and indexes for the service's money data, from institutions, accounts
 * and transactions to subscriptions, tags, rules and households. `openDatabase` runs
 * `createDataTables` on each opening, before it asks `households` whether the data has been
 * filled, so that query finds its table even in a new file. Rows hang together by foreign keys: a
 * user owns bank connections, these own accounts, and accounts own balances, holdings and
 * transactions, so deleting a parent takes its children along where the key says CASCADE. A table
 * that exists is left as it is, so a changed column here reaches only files without that table.
 */
import type { DatabaseSync } from 'node:sqlite';

/**
 * Amounts are whole cents: positive is money out, negative money in. Days are ISO texts.
 * `hidden` keeps a transaction out of every list and sum: 1 for one that was split into parts,
 * 2 for the history of an account that the user hid.
 */
export function createDataTables(db: DatabaseSync): void {
  // STRICT makes SQLite refuse values of the wrong type, and flags are integers. SQLite looks up a
  // foreign key's table when rows change, so the order of these statements is free. An index with
  // `WHERE hidden = 0` serves only queries that state this condition too. `absolute_amount` is
  // computed, -1250 giving 1250, and cannot be written. Deleting a subscription keeps its
  // transactions and clears their link, but a category that transactions use cannot be deleted, as
  // that key has no action. NOCASE lets a user have either "Food" or "food" as a tag, not both. An
  // account has at most one balance per date.
  db.exec(`
    CREATE TABLE IF NOT EXISTS institutions (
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

    CREATE TABLE IF NOT EXISTS services (
      id TEXT PRIMARY KEY,
      slug TEXT NOT NULL UNIQUE,
      name TEXT NOT NULL,
      type TEXT NOT NULL,
      brand_color TEXT NOT NULL,
      is_cancellable INTEGER NOT NULL,
      is_negotiable INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS categories (
      id TEXT PRIMARY KEY,
      user_id TEXT REFERENCES users (id) ON DELETE CASCADE,
      label TEXT NOT NULL,
      icon_key TEXT NOT NULL,
      type TEXT NOT NULL,
      category_type TEXT NOT NULL,
      base TEXT NOT NULL,
      light TEXT NOT NULL,
      faded TEXT NOT NULL,
      tax_deductible INTEGER NOT NULL DEFAULT 0,
      position INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS master_accounts (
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
    CREATE INDEX IF NOT EXISTS master_accounts_by_user ON master_accounts (user_id);

    CREATE TABLE IF NOT EXISTS accounts (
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
      position INTEGER NOT NULL,
      created_at TEXT NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS accounts_by_user ON accounts (user_id);
    CREATE INDEX IF NOT EXISTS accounts_by_master_account ON accounts (master_account_id);

    CREATE TABLE IF NOT EXISTS bank_links (
      master_account_id TEXT PRIMARY KEY REFERENCES master_accounts (id) ON DELETE CASCADE,
      user_id TEXT NOT NULL,
      institution_id TEXT NOT NULL,
      username TEXT NOT NULL,
      household_id TEXT NOT NULL,
      linked_on TEXT NOT NULL,
      delivers_at TEXT,
      UNIQUE (user_id, institution_id, username)
    ) STRICT;

    CREATE TABLE IF NOT EXISTS account_balances (
      id INTEGER PRIMARY KEY,
      account_id TEXT NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
      date TEXT NOT NULL,
      balance INTEGER NOT NULL,
      source TEXT,
      UNIQUE (account_id, date)
    ) STRICT;

    CREATE TABLE IF NOT EXISTS holdings (
      account_id TEXT NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
      ticker TEXT,
      name TEXT NOT NULL,
      quantity REAL,
      share REAL NOT NULL,
      type TEXT NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS holdings_by_account ON holdings (account_id);

    CREATE TABLE IF NOT EXISTS subscriptions (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      household_id TEXT,
      plan_key TEXT,
      service_id TEXT REFERENCES services (id),
      custom_name TEXT,
      service_type TEXT,
      custom_service_type TEXT,
      category_id TEXT REFERENCES categories (id) ON DELETE SET NULL,
      account_id TEXT REFERENCES accounts (id) ON DELETE SET NULL,
      liability_account_id TEXT REFERENCES accounts (id) ON DELETE SET NULL,
      payment_type TEXT,
      amount INTEGER,
      frequency INTEGER,
      anchor_date TEXT,
      fluctuates INTEGER NOT NULL DEFAULT 0,
      is_income INTEGER NOT NULL DEFAULT 0,
      active INTEGER NOT NULL DEFAULT 1,
      visible INTEGER NOT NULL DEFAULT 1,
      manual INTEGER NOT NULL DEFAULT 0,
      is_new INTEGER NOT NULL DEFAULT 0,
      use_minimum_due INTEGER NOT NULL DEFAULT 0,
      start_date TEXT,
      end_date TEXT,
      trial_end_date TEXT,
      store_name TEXT
    ) STRICT;
    CREATE INDEX IF NOT EXISTS subscriptions_by_user ON subscriptions (user_id);

    CREATE TABLE IF NOT EXISTS subscription_payments (
      subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
      charge_date TEXT NOT NULL,
      PRIMARY KEY (subscription_id, charge_date)
    ) STRICT;

    CREATE TABLE IF NOT EXISTS cancellation_tickets (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      subscription_id INTEGER NOT NULL UNIQUE REFERENCES subscriptions (id) ON DELETE CASCADE,
      status TEXT NOT NULL,
      cancel_method TEXT NOT NULL,
      can_abort INTEGER NOT NULL,
      completed_at TEXT,
      refund_amount INTEGER
    ) STRICT;

    CREATE TABLE IF NOT EXISTS transactions (
      sequence INTEGER PRIMARY KEY AUTOINCREMENT,
      id TEXT NOT NULL UNIQUE,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      account_id TEXT REFERENCES accounts (id) ON DELETE CASCADE,
      date TEXT NOT NULL,
      bank_date TEXT NOT NULL,
      posted_date TEXT,
      amount INTEGER NOT NULL,
      absolute_amount INTEGER GENERATED ALWAYS AS (abs(amount)) VIRTUAL,
      bank_name TEXT NOT NULL,
      clean_name TEXT NOT NULL,
      custom_name TEXT,
      category_id TEXT NOT NULL REFERENCES categories (id),
      service_id TEXT REFERENCES services (id),
      subscription_id INTEGER REFERENCES subscriptions (id) ON DELETE SET NULL,
      type TEXT NOT NULL,
      pending INTEGER NOT NULL DEFAULT 0,
      manual INTEGER NOT NULL DEFAULT 0,
      note TEXT,
      tax_deductible INTEGER NOT NULL DEFAULT 0,
      ignored_from TEXT CHECK (ignored_from IN ('budget', 'everything')),
      hidden INTEGER NOT NULL DEFAULT 0,
      split_status TEXT,
      split_parent_id TEXT REFERENCES transactions (id) ON DELETE CASCADE,
      paired_id TEXT,
      import_id TEXT
    ) STRICT;
    CREATE INDEX IF NOT EXISTS transactions_by_date
      ON transactions (user_id, date, sequence, category_id, amount, ignored_from)
      WHERE hidden = 0;
    CREATE INDEX IF NOT EXISTS transactions_by_category
      ON transactions (user_id, category_id, date, sequence) WHERE hidden = 0;
    CREATE INDEX IF NOT EXISTS transactions_by_amount
      ON transactions (user_id, amount, sequence) WHERE hidden = 0;
    CREATE INDEX IF NOT EXISTS transactions_by_account ON transactions (account_id, date, sequence);
    CREATE INDEX IF NOT EXISTS transactions_by_service
      ON transactions (user_id, service_id, date, sequence) WHERE service_id IS NOT NULL;
    CREATE INDEX IF NOT EXISTS transactions_by_subscription
      ON transactions (subscription_id, date) WHERE subscription_id IS NOT NULL;
    CREATE INDEX IF NOT EXISTS transactions_by_split_parent
      ON transactions (split_parent_id) WHERE split_parent_id IS NOT NULL;

    CREATE TABLE IF NOT EXISTS tags (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      name TEXT NOT NULL COLLATE NOCASE,
      ignore_from TEXT,
      color TEXT NOT NULL,
      created_at TEXT NOT NULL,
      UNIQUE (user_id, name)
    ) STRICT;

    CREATE TABLE IF NOT EXISTS transaction_tags (
      transaction_id TEXT NOT NULL REFERENCES transactions (id) ON DELETE CASCADE,
      tag_id TEXT NOT NULL REFERENCES tags (id) ON DELETE CASCADE,
      applied_at TEXT NOT NULL,
      PRIMARY KEY (transaction_id, tag_id)
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX IF NOT EXISTS transaction_tags_by_tag ON transaction_tags (tag_id);

    CREATE TABLE IF NOT EXISTS transaction_rules (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      match_rules TEXT NOT NULL,
      operation TEXT NOT NULL,
      created_at TEXT NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS transaction_rules_by_user ON transaction_rules (user_id);

    CREATE TABLE IF NOT EXISTS transaction_overrides (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      transaction_id TEXT NOT NULL REFERENCES transactions (id) ON DELETE CASCADE,
      batch TEXT NOT NULL,
      before TEXT NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS transaction_overrides_by_transaction
      ON transaction_overrides (transaction_id);
    CREATE INDEX IF NOT EXISTS transaction_overrides_by_batch
      ON transaction_overrides (user_id, batch);

    CREATE TABLE IF NOT EXISTS data_reports (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      transaction_id TEXT REFERENCES transactions (id) ON DELETE SET NULL,
      report TEXT NOT NULL,
      created_at TEXT NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS watch_list_items (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      kind TEXT NOT NULL,
      target_id TEXT NOT NULL,
      position INTEGER NOT NULL,
      UNIQUE (user_id, kind, target_id)
    ) STRICT;

    CREATE TABLE IF NOT EXISTS balance_alerts (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      account_id TEXT NOT NULL REFERENCES accounts (id) ON DELETE CASCADE,
      direction TEXT NOT NULL,
      amount INTEGER NOT NULL,
      active INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS balance_alerts_by_user ON balance_alerts (user_id);

    CREATE TABLE IF NOT EXISTS payment_methods (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      account_id TEXT REFERENCES accounts (id) ON DELETE CASCADE,
      brand TEXT,
      last4 TEXT,
      exp TEXT,
      funding TEXT,
      is_default INTEGER NOT NULL DEFAULT 0
    ) STRICT;

    CREATE TABLE IF NOT EXISTS dismissed_offers (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      service_offer_id TEXT NOT NULL,
      subscription_id TEXT,
      placement TEXT NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS user_settings (
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      name TEXT NOT NULL,
      value TEXT,
      PRIMARY KEY (user_id, name)
    ) STRICT, WITHOUT ROWID;

    CREATE TABLE IF NOT EXISTS households (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      plan TEXT NOT NULL,
      last_day TEXT NOT NULL,
      state TEXT NOT NULL
    ) STRICT;
  `);
}
