export default `
  CREATE TABLE balance_alerts (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    account_id TEXT NOT NULL,
    direction TEXT NOT NULL,
    amount INTEGER NOT NULL,
    active INTEGER NOT NULL,
    -- When it was made or last changed, and the balance then: what was before is no news.
    since TEXT NOT NULL DEFAULT '',
    balance_then INTEGER NOT NULL DEFAULT 0
  ) STRICT;
  CREATE INDEX balance_alerts_by_user ON balance_alerts (user_id);
`;
