/**
 * Holds the schema for assets, their values, the loans on them, suggested assets and decisions
 * about credit file entries. Deleting a user also deletes their assets, and with these the values
 * and loan links. An asset has at most one value per day, and a loan belongs to at most one asset,
 * though an asset may have several loans. Some inserts list no columns, so column order matters.
 */
export default `
  CREATE TABLE assets (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    name TEXT NOT NULL,
    type TEXT NOT NULL,
    include_in_net_worth INTEGER NOT NULL DEFAULT 1,
    purchase_date TEXT,
    address TEXT,
    tracked_on TEXT,
    created_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX assets_by_user ON assets (user_id);

  CREATE TABLE asset_values (
    id TEXT PRIMARY KEY,
    asset_id TEXT NOT NULL REFERENCES assets (id) ON DELETE CASCADE,
    date TEXT NOT NULL,
    cents INTEGER NOT NULL,
    source TEXT NOT NULL,
    UNIQUE (asset_id, date)
  ) STRICT;

  CREATE TABLE asset_loans (
    account_id TEXT PRIMARY KEY,
    asset_id TEXT NOT NULL REFERENCES assets (id) ON DELETE CASCADE
  ) STRICT;
  CREATE INDEX asset_loans_by_asset ON asset_loans (asset_id);

  CREATE TABLE potential_assets (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    type TEXT NOT NULL
  ) STRICT;
  CREATE INDEX potential_assets_by_user ON potential_assets (user_id);

  CREATE TABLE credit_associations (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    hash TEXT NOT NULL,
    state TEXT NOT NULL,
    account_id TEXT,
    PRIMARY KEY (user_id, hash)
  ) STRICT;
  CREATE INDEX credit_associations_by_account ON credit_associations (account_id);
`;
