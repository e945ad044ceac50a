/**
 * Keeps one row per event, repeats included, since no constraint makes user and content unique.
 */
export default `
  CREATE TABLE learning_events (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    content_id TEXT NOT NULL,
    type TEXT NOT NULL,
    rating INTEGER,
    data TEXT,
    created_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX learning_events_by_user ON learning_events (user_id);
`;
