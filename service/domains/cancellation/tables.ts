export default `
  CREATE TABLE cancellation_tickets (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL UNIQUE REFERENCES subscriptions (id) ON DELETE CASCADE,
    status TEXT NOT NULL,
    cancel_method TEXT NOT NULL,
    can_abort INTEGER NOT NULL,
    completed_at TEXT,
    refund_amount INTEGER
  ) STRICT;
`;
