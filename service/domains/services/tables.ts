/**
 * `STRICT` makes SQLite reject values of the wrong type, and `UNIQUE` a repeated slug.
 */
export default `
  CREATE TABLE services (
    id TEXT PRIMARY KEY,
    slug TEXT NOT NULL UNIQUE,
    name TEXT NOT NULL,
    type TEXT NOT NULL,
    brand_color TEXT NOT NULL,
    is_cancellable INTEGER NOT NULL,
    is_negotiable INTEGER NOT NULL
  ) STRICT;
`;
