import type { DatabaseSync } from 'node:sqlite';

/** Passwords, codes, tokens and session ids stand here as digests only. Times are milliseconds. */
export function createAuthTables(db: DatabaseSync): void {
  db.exec(`
    CREATE TABLE IF NOT EXISTS users (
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
      signup_answers TEXT NOT NULL DEFAULT '{}',
      created_at TEXT NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS velmor_accounts (
      id TEXT PRIMARY KEY,
      email TEXT NOT NULL UNIQUE COLLATE NOCASE,
      first_name TEXT NOT NULL,
      last_name TEXT NOT NULL,
      password_digest TEXT,
      user_id TEXT UNIQUE REFERENCES users (id) ON DELETE SET NULL,
      created_at TEXT NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS sessions (
      digest TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      kind TEXT NOT NULL CHECK (kind IN ('password', 'sso')),
      device_uid TEXT,
      created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS sessions_by_user ON sessions (user_id);

    CREATE TABLE IF NOT EXISTS sso_tokens (
      access_digest TEXT PRIMARY KEY,
      refresh_digest TEXT NOT NULL UNIQUE,
      family TEXT NOT NULL,
      account_id TEXT NOT NULL REFERENCES velmor_accounts (id) ON DELETE CASCADE,
      expires_at INTEGER NOT NULL,
      rotated_at INTEGER,
      issued_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS sso_tokens_by_family ON sso_tokens (family);
    CREATE INDEX IF NOT EXISTS sso_tokens_by_account ON sso_tokens (account_id);

    CREATE TABLE IF NOT EXISTS sso_requests (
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

    CREATE TABLE IF NOT EXISTS sso_codes (
      digest TEXT PRIMARY KEY,
      redirect_uri TEXT NOT NULL,
      code_challenge TEXT NOT NULL,
      account_id TEXT NOT NULL REFERENCES velmor_accounts (id) ON DELETE CASCADE,
      expires_at INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS email_codes (
      token_digest TEXT PRIMARY KEY,
      purpose TEXT NOT NULL,
      email TEXT NOT NULL,
      code_digest TEXT NOT NULL,
      tries INTEGER NOT NULL DEFAULT 0,
      payload TEXT NOT NULL,
      expires_at INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS one_time_tokens (
      digest TEXT PRIMARY KEY,
      purpose TEXT NOT NULL,
      email TEXT NOT NULL,
      expires_at INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS device_accounts (
      device_uid TEXT NOT NULL,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      created_at INTEGER NOT NULL,
      PRIMARY KEY (device_uid, user_id)
    ) STRICT;

    CREATE TABLE IF NOT EXISTS device_tokens (
      digest TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      device_uid TEXT,
      is_enabled INTEGER NOT NULL,
      saved_at INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS uploads (
      key TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      file_name TEXT NOT NULL,
      content BLOB NOT NULL,
      created_at INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS persisted_queries (
      hash TEXT PRIMARY KEY,
      text TEXT NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS dismissibles (
      id TEXT PRIMARY KEY,
      user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
      step_name TEXT NOT NULL,
      outcome TEXT NOT NULL,
      UNIQUE (user_id, step_name)
    ) STRICT;

    CREATE TABLE IF NOT EXISTS service_keys (
      name TEXT PRIMARY KEY,
      value BLOB NOT NULL
    ) STRICT;
  `);
}
