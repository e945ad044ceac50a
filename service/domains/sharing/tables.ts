/**
 * One row for each sharing, from the invitation on. `user_id` is the owner, and `link_digest` the
 * digest of the link's secret.
 */
export default `
  CREATE TABLE organizations (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    partner_id TEXT UNIQUE REFERENCES users (id) ON DELETE CASCADE,
    invited_name TEXT NOT NULL,
    email TEXT NOT NULL COLLATE NOCASE,
    link_digest TEXT UNIQUE,
    expires_at INTEGER NOT NULL
  ) STRICT;
`;
