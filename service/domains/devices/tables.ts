/**
 * Holds one row for each push token, so a token has one user at a time.
 */
export default `
  CREATE TABLE device_tokens (
    digest TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    device_uid TEXT,
    is_enabled INTEGER NOT NULL,
    saved_at INTEGER NOT NULL
  ) STRICT;
`;
