/**
 * Stores at most one approval per transaction, deleted with the transaction or the user.
 */
export default `
  CREATE TABLE transaction_approvals (
    transaction_id TEXT PRIMARY KEY REFERENCES transactions (id) ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE
  ) STRICT;
`;
