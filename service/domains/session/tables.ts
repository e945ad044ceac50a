/**
 * Keeps one row for each mark. The rows of a user are deleted together with the user.
 */
export default `
  CREATE TABLE dismissibles (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    step_name TEXT NOT NULL,
    outcome TEXT NOT NULL,
    platform TEXT NOT NULL,
    marked_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX dismissibles_by_user ON dismissibles (user_id);
`;
