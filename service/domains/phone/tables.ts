/** Phone numbers are stored as "+1" and ten digits, times in milliseconds. */
export default `
  CREATE TABLE phone_codes (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    number TEXT NOT NULL,
    code_digest TEXT NOT NULL,
    tries INTEGER NOT NULL DEFAULT 0,
    is_void INTEGER NOT NULL DEFAULT 0,
    sent_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX phone_codes_by_user ON phone_codes (user_id);

  CREATE TABLE verified_phones (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    number TEXT NOT NULL UNIQUE,
    category TEXT
  ) STRICT;
`;
