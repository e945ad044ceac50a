/**
 * Provides the SQL for stored bank connections. Deleting a row of master_accounts also deletes its
 * connection here.
 */
export default `
  -- Connections that users have made in the app. delivers_at is the time of the bank's first
  -- delivery, and NULL once that has arrived.
  CREATE TABLE bank_links (
    master_account_id TEXT PRIMARY KEY REFERENCES master_accounts (id) ON DELETE CASCADE,
    user_id TEXT NOT NULL,
    bank_customer_id TEXT NOT NULL,
    linked_on TEXT NOT NULL,
    delivers_at TEXT
  ) STRICT;
`;
