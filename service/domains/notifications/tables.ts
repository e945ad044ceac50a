export default `
  CREATE TABLE feed_events (
    sequence INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- Identifies the event, so that it is reported only once.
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
    -- What the card is about: the id of a transaction, or a day. Empty for all other cards.
    subject TEXT NOT NULL,
    issued_on TEXT NOT NULL,
    is_dismissed INTEGER NOT NULL DEFAULT 0,
    snoozed_until TEXT,
    UNIQUE (user_id, type, subject)
  ) STRICT;
`;
