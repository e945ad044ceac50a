/**
 * Holds one row per running sync. The primary key makes `INSERT OR IGNORE` keep a running sync's
 * end time.
 */
export default `
  CREATE TABLE account_syncs (
    master_account_id TEXT PRIMARY KEY REFERENCES master_accounts (id) ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    ends_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX account_syncs_by_user ON account_syncs (user_id);
`;
