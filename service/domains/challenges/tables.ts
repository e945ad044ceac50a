/**
 * Stores at most one challenge of each type per user. The badge for accepting is a type of its
 * own.
 */
export default `
  CREATE TABLE challenges (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    type TEXT NOT NULL,
    status TEXT NOT NULL,
    dismissed INTEGER NOT NULL DEFAULT 0,
    start_date TEXT NOT NULL,
    end_date TEXT,
    data TEXT NOT NULL,
    updated_at TEXT NOT NULL,
    completed_date TEXT,
    UNIQUE (user_id, type)
  ) STRICT;
`;
