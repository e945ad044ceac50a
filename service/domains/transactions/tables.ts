/**
 * Amounts are in whole cents, positive for money out and negative for money in. Days are ISO dates.
 * Lists and totals contain only transactions whose `hidden` is 0. Other values are the sum of these
 * numbers:
 * - 1 if the transaction was split into parts
 * - 2 if the user hid the account with its history
 */
export default `
  CREATE TABLE transactions (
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
    -- The category before the transaction got the one of its bill or payer. NULL if it never did.
    former_category_id TEXT REFERENCES categories (id),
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
    import_id TEXT,
    -- The person who imported the transaction with a statement. NULL for all other transactions.
    imported_by TEXT,
    -- The ids of the connections that existed when the user entered a manual transaction, as a JSON
    -- list. Only banks that were linked later can replace it.
    entered_beside TEXT,
    -- The manual transaction that this bank transaction has replaced, as JSON. It is restored when
    -- the bank is unlinked. NULL if there is none.
    entry TEXT
  ) STRICT;
  CREATE INDEX transactions_by_date
    ON transactions (user_id, date, sequence, category_id, amount, ignored_from)
    WHERE hidden = 0;
  CREATE INDEX transactions_by_category
    ON transactions (user_id, category_id, date, sequence) WHERE hidden = 0;
  CREATE INDEX transactions_by_amount
    ON transactions (user_id, amount, sequence) WHERE hidden = 0;
  CREATE INDEX transactions_by_account ON transactions (account_id, date, sequence);
  CREATE INDEX transactions_by_service
    ON transactions (user_id, service_id, date, sequence) WHERE service_id IS NOT NULL;
  CREATE INDEX transactions_by_subscription
    ON transactions (subscription_id, date) WHERE subscription_id IS NOT NULL;
  CREATE INDEX transactions_by_split_parent
    ON transactions (split_parent_id) WHERE split_parent_id IS NOT NULL;

  CREATE TABLE transaction_overrides (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    transaction_id TEXT NOT NULL REFERENCES transactions (id) ON DELETE CASCADE,
    batch TEXT NOT NULL,
    before TEXT NOT NULL
  ) STRICT;
  CREATE INDEX transaction_overrides_by_transaction
    ON transaction_overrides (transaction_id);
  CREATE INDEX transaction_overrides_by_batch
    ON transaction_overrides (user_id, batch);

  CREATE TABLE data_reports (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    transaction_id TEXT REFERENCES transactions (id) ON DELETE SET NULL,
    report TEXT NOT NULL,
    created_at TEXT NOT NULL
  ) STRICT;
`;
