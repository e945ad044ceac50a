export default `
  CREATE TABLE bank_links (
    master_account_id TEXT PRIMARY KEY REFERENCES master_accounts (id) ON DELETE CASCADE,
    user_id TEXT NOT NULL,
    institution_id TEXT NOT NULL,
    username TEXT NOT NULL,
    household_id TEXT NOT NULL,
    linked_on TEXT NOT NULL,
    delivers_at TEXT,
    UNIQUE (user_id, institution_id, username)
  ) STRICT;
`;
