export default `
  CREATE TABLE negotiation_tickets (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL UNIQUE REFERENCES subscriptions (id) ON DELETE CASCADE,
    is_active INTEGER NOT NULL,
    updated_at TEXT NOT NULL,
    status TEXT NOT NULL
  ) STRICT;
`;
