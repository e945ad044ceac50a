/**
 * Keeps standard and custom categories in one table. A null `user_id` marks a standard one; custom
 * ones disappear with their user.
 */
export default `
  CREATE TABLE categories (
    id TEXT PRIMARY KEY,
    user_id TEXT REFERENCES users (id) ON DELETE CASCADE,
    label TEXT NOT NULL,
    icon_key TEXT NOT NULL,
    type TEXT NOT NULL,
    category_type TEXT NOT NULL,
    base TEXT NOT NULL,
    light TEXT NOT NULL,
    faded TEXT NOT NULL,
    tax_deductible INTEGER NOT NULL DEFAULT 0,
    position INTEGER NOT NULL
  ) STRICT;
`;
