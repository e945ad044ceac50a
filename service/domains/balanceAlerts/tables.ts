export default `
  CREATE TABLE balance_alerts (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    account_id TEXT NOT NULL,
    direction TEXT NOT NULL,
    amount INTEGER NOT NULL,
    active INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX balance_alerts_by_user ON balance_alerts (user_id);
`;
