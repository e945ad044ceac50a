/**
 * Holds the SQL that creates four tables: bank customers, the records of each customer by day, and
 * two tables with at most one row per user. `STRICT` makes SQLite reject values that do not fit a
 * column's type. Deleting a user also removes their rows here, with `bank_days` following through
 * `bank_customers`, as long as the connection enforces foreign keys.
 */
export default `
  CREATE TABLE bank_customers (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    plan TEXT NOT NULL,
    last_day TEXT NOT NULL,
    state TEXT NOT NULL,
    -- The person who owns these accounts. Not a foreign key, because the id must stay when the
    -- person is deleted. Otherwise the accounts would appear in somebody else's credit file.
    person_id TEXT NOT NULL,
    -- A digest of the username of the person's last sign-in to the bank. NULL before the first one.
    username TEXT
  ) STRICT;

  -- What each bank has recorded on each day, whether or not the user's accounts have received it.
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
