/**
 * Defines the stored exports, keyed by token digest, with expiry in milliseconds.
 */
export default `
  CREATE TABLE transaction_exports (
    token_digest TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    content TEXT NOT NULL,
    expires_at INTEGER NOT NULL
  ) STRICT;
`;
