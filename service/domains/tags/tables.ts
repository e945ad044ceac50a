/**
 * Defines custom tags and their links to transactions. Deleting either side removes the links. A
 * user cannot have both "Trip" and "trip", and a transaction holds a tag once.
 */
export default `
  CREATE TABLE tags (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    name TEXT NOT NULL COLLATE NOCASE,
    ignore_from TEXT,
    color TEXT NOT NULL,
    created_at TEXT NOT NULL,
    UNIQUE (user_id, name)
  ) STRICT;

  CREATE TABLE transaction_tags (
    transaction_id TEXT NOT NULL REFERENCES transactions (id) ON DELETE CASCADE,
    tag_id TEXT NOT NULL REFERENCES tags (id) ON DELETE CASCADE,
    applied_at TEXT NOT NULL,
    PRIMARY KEY (transaction_id, tag_id)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX transaction_tags_by_tag ON transaction_tags (tag_id);
`;
