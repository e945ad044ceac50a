export default `
  -- Connections that were made in the app, with the time at which their bank first delivers.
  CREATE TABLE bank_links (
    master_account_id TEXT PRIMARY KEY REFERENCES master_accounts (id) ON DELETE CASCADE,
    user_id TEXT NOT NULL,
    bank_customer_id TEXT NOT NULL,
    linked_on TEXT NOT NULL,
    delivers_at TEXT
  ) STRICT;
`;
