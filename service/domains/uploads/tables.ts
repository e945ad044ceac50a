/**
 * Holds uploaded files; the primary key admits each key once.
 */
export default `
  CREATE TABLE uploads (
    key TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    file_name TEXT NOT NULL,
    content BLOB NOT NULL,
    created_at INTEGER NOT NULL
  ) STRICT;
`;
