export default `
  CREATE TABLE fee_refund_requests (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- Its bank may be unlinked, and bring it again.
    transaction_id TEXT NOT NULL UNIQUE,
    outcome TEXT NOT NULL,
    asked_at TEXT NOT NULL,
    amount INTEGER NOT NULL
  ) STRICT;
`;
