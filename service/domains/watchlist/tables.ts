/**
 * Stores what each user watches, each target once per kind, until the user is deleted.
 */
export default `
  CREATE TABLE watch_list_items (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    target_id TEXT NOT NULL,
    position INTEGER NOT NULL,
    UNIQUE (user_id, kind, target_id)
  ) STRICT;
`;
