/**
 * The primary key allows one row per person and product, which the upsert in `enrol` needs.
 */
export default `
  CREATE TABLE text_enrolments (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    product TEXT NOT NULL CHECK (product IN ('companion', 'agent')),
    number TEXT NOT NULL,
    channel TEXT,
    entry_point TEXT,
    PRIMARY KEY (user_id, product)
  ) STRICT;
`;
