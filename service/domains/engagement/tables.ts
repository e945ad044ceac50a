/**
 * Records the weeks with a streak entry, one row per user and Monday, and the approved
 * transactions, one row each.
 */
export default `
  CREATE TABLE streak_entries (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    monday TEXT NOT NULL,
    PRIMARY KEY (user_id, monday)
  ) STRICT;

  CREATE TABLE transaction_approvals (
    transaction_id TEXT PRIMARY KEY REFERENCES transactions (id) ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE
  ) STRICT;
`;
