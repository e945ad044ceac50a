/**
 * Contains each household that is shared, or whose owner has invited a partner. `user_id` is the
 * owner. `link_digest` is the digest of the secret in the invitation's link.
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
