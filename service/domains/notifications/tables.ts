export default `
  CREATE TABLE feed_events (
    sequence INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- What happened, so that it is told once.
    key TEXT NOT NULL,
    timestamp TEXT NOT NULL,
    data TEXT NOT NULL,
    account_id TEXT REFERENCES accounts (id) ON DELETE CASCADE,
    master_account_id TEXT REFERENCES master_accounts (id) ON DELETE CASCADE,
    subscription_id INTEGER REFERENCES subscriptions (id) ON DELETE SET NULL,
    transaction_id TEXT REFERENCES transactions (id) ON DELETE CASCADE,
    UNIQUE (user_id, key)
  ) STRICT;
  CREATE INDEX feed_events_by_transaction ON feed_events (transaction_id);

  CREATE TABLE todo_cards (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    type TEXT NOT NULL,
    -- A transaction's id, a day, or nothing.
    subject TEXT NOT NULL,
    issued_on TEXT NOT NULL,
    is_dismissed INTEGER NOT NULL DEFAULT 0,
    snoozed_until TEXT,
    UNIQUE (user_id, type, subject)
  ) STRICT;
`;
