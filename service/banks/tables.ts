export default `
  CREATE TABLE bank_customers (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    plan TEXT NOT NULL,
    last_day TEXT NOT NULL,
    state TEXT NOT NULL,
    -- Whose accounts these are. It outlives the person: nobody else's credit file gets them.
    person_id TEXT NOT NULL,
    -- By which name they have signed in, as a digest. Nobody has yet where there is none.
    username TEXT
  ) STRICT;

  -- What the banks have in their books, whether the user's connections have brought it or not.
  CREATE TABLE bank_days (
    bank_customer_id TEXT NOT NULL REFERENCES bank_customers (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    records TEXT NOT NULL,
    PRIMARY KEY (bank_customer_id, day)
  ) STRICT;

  CREATE TABLE sample_users (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    name TEXT NOT NULL,
    is_filled INTEGER NOT NULL DEFAULT 0
  ) STRICT;

  CREATE TABLE lived_days (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    last_day TEXT NOT NULL
  ) STRICT;
`;
