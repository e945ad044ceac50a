/**
 * Passwords, codes, tokens and session ids are stored only as hashes. Times in INTEGER columns are
 * in milliseconds.
 */
export default `
  CREATE TABLE users (
    id TEXT PRIMARY KEY,
    email TEXT NOT NULL UNIQUE COLLATE NOCASE,
    name TEXT NOT NULL,
    first_name TEXT NOT NULL,
    last_name TEXT NOT NULL,
    phone TEXT,
    birthday TEXT,
    password_digest TEXT,
    terms_accepted_at TEXT,
    onboarded_at TEXT,
    data_sharing_preferences TEXT NOT NULL DEFAULT '[]',
    is_admin INTEGER NOT NULL DEFAULT 0,
    is_test_user INTEGER NOT NULL DEFAULT 0,
    signup_answers TEXT NOT NULL DEFAULT '{}',
    created_at TEXT NOT NULL,
    time_zone TEXT
  ) STRICT;

  CREATE TABLE velmor_accounts (
    id TEXT PRIMARY KEY,
    email TEXT NOT NULL UNIQUE COLLATE NOCASE,
    first_name TEXT NOT NULL,
    last_name TEXT NOT NULL,
    password_digest TEXT,
    user_id TEXT UNIQUE REFERENCES users (id) ON DELETE SET NULL,
    created_at TEXT NOT NULL
  ) STRICT;

  CREATE TABLE sessions (
    digest TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    kind TEXT NOT NULL CHECK (kind IN ('password', 'sso')),
    device_uid TEXT,
    created_at INTEGER NOT NULL,
    used_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX sessions_by_user ON sessions (user_id);

  CREATE TABLE sso_tokens (
    access_digest TEXT PRIMARY KEY,
    refresh_digest TEXT NOT NULL UNIQUE,
    family TEXT NOT NULL,
    account_id TEXT NOT NULL REFERENCES velmor_accounts (id) ON DELETE CASCADE,
    expires_at INTEGER NOT NULL,
    rotated_at INTEGER,
    issued_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX sso_tokens_by_family ON sso_tokens (family);
  CREATE INDEX sso_tokens_by_account ON sso_tokens (account_id);

  CREATE TABLE sso_requests (
    digest TEXT PRIMARY KEY,
    redirect_uri TEXT NOT NULL,
    code_challenge TEXT NOT NULL,
    state TEXT NOT NULL,
    email TEXT NOT NULL,
    first_name TEXT NOT NULL,
    last_name TEXT NOT NULL,
    is_dark INTEGER NOT NULL,
    created_at INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE sso_codes (
    digest TEXT PRIMARY KEY,
    redirect_uri TEXT NOT NULL,
    code_challenge TEXT NOT NULL,
    account_id TEXT NOT NULL REFERENCES velmor_accounts (id) ON DELETE CASCADE,
    expires_at INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE email_codes (
    token_digest TEXT PRIMARY KEY,
    purpose TEXT NOT NULL,
    email TEXT NOT NULL COLLATE NOCASE,
    code_digest TEXT NOT NULL,
    tries INTEGER NOT NULL DEFAULT 0,
    payload TEXT NOT NULL,
    expires_at INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE guess_budgets (
    secret TEXT NOT NULL,
    email TEXT NOT NULL COLLATE NOCASE,
    full_at INTEGER NOT NULL,
    PRIMARY KEY (secret, email)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE one_time_tokens (
    digest TEXT PRIMARY KEY,
    purpose TEXT NOT NULL,
    email TEXT NOT NULL COLLATE NOCASE,
    expires_at INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE device_accounts (
    device_uid TEXT NOT NULL,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    created_at INTEGER NOT NULL,
    PRIMARY KEY (device_uid, user_id)
  ) STRICT;

  CREATE TABLE service_keys (
    name TEXT PRIMARY KEY,
    value BLOB NOT NULL
  ) STRICT;
`;
