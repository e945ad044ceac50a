export default `
  CREATE TABLE fee_refund_requests (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    transaction_id TEXT NOT NULL UNIQUE REFERENCES transactions (id) ON DELETE CASCADE,
    outcome TEXT NOT NULL,
    asked_at TEXT NOT NULL
  ) STRICT;
`;
