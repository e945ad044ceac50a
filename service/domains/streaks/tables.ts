/**
 * Keeps at most one entry per user and week.
 */
export default `
  CREATE TABLE streak_entries (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    monday TEXT NOT NULL,
    PRIMARY KEY (user_id, monday)
  ) STRICT;
`;
