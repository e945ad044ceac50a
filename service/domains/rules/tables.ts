export default `
  CREATE TABLE transaction_rules (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    match_rules TEXT NOT NULL,
    operation TEXT NOT NULL,
    created_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX transaction_rules_by_user ON transaction_rules (user_id);
`;
