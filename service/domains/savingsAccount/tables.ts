/**
 * `savings_transfers` is the ledger, from which all figures of a plan are calculated. The matching
 * rows in `transactions` are only for display.
 */
export default `
  CREATE TABLE savings_plans (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- The person in whose name the account was opened.
    person_id TEXT NOT NULL,
    type TEXT NOT NULL CHECK (type IN ('financial_goal', 'high_yield')),
    category TEXT NOT NULL,
    account_id TEXT NOT NULL UNIQUE REFERENCES accounts (id) ON DELETE CASCADE,
    source_account_id TEXT,
    strategy TEXT NOT NULL CHECK (strategy IN ('automatic', 'custom', 'no_auto_deposits')),
    risk TEXT,
    monthly_cents INTEGER,
    cadence TEXT,
    first_transfer_on TEXT NOT NULL,
    min_source_balance INTEGER NOT NULL,
    target_cents INTEGER,
    earnings_from TEXT NOT NULL,
    paused_at TEXT,
    marked_for_closure_at TEXT,
    closed_at TEXT,
    entry_point TEXT,
    created_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX savings_plans_by_user ON savings_plans (user_id);
  CREATE UNIQUE INDEX one_high_yield_plan ON savings_plans (user_id)
    WHERE type = 'high_yield' AND closed_at IS NULL;

  CREATE TABLE savings_transfers (
    id INTEGER PRIMARY KEY,
    plan_id TEXT NOT NULL REFERENCES savings_plans (id) ON DELETE CASCADE,
    direction TEXT NOT NULL CHECK (direction IN ('in', 'out')),
    cents INTEGER NOT NULL CHECK (cents > 0),
    kind TEXT NOT NULL,
    state TEXT NOT NULL CHECK (state IN ('pending', 'settled', 'returned')),
    is_overdrawn INTEGER NOT NULL,
    made_on TEXT NOT NULL,
    made_at TEXT NOT NULL,
    due_on TEXT NOT NULL,
    request_key TEXT,
    transaction_id TEXT NOT NULL UNIQUE,
    source_transaction_id TEXT UNIQUE
  ) STRICT;
  CREATE INDEX savings_transfers_by_plan ON savings_transfers (plan_id);
  CREATE UNIQUE INDEX one_automatic_transfer_a_day ON savings_transfers (plan_id, made_on)
    WHERE kind = 'automatic';

  CREATE TABLE hysa_applications (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    status TEXT NOT NULL,
    legal_name TEXT NOT NULL,
    employment_status TEXT,
    occupation TEXT
  ) STRICT;

  CREATE TABLE savings_consents (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    agreement TEXT NOT NULL,
    agreed_at TEXT NOT NULL,
    PRIMARY KEY (user_id, agreement)
  ) STRICT;

  CREATE TABLE waitlist_entries (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    waitlist TEXT NOT NULL,
    PRIMARY KEY (user_id, waitlist)
  ) STRICT;
`;
