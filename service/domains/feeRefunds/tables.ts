/**
 * Defines the reported refund outcomes. The unique transaction id is what lets a second report
 * update the first.
 */
export default `
  CREATE TABLE fee_refund_requests (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- Not a foreign key, because the transaction is missing while its bank is unlinked.
    transaction_id TEXT NOT NULL UNIQUE,
    outcome TEXT NOT NULL,
    asked_at TEXT NOT NULL,
    amount INTEGER NOT NULL
  ) STRICT;
`;
