/**
 * Holds at most one address per user, deleted together with the user.
 */
export default `
  CREATE TABLE recent_addresses (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    address_line1 TEXT,
    address_line2 TEXT,
    address_city TEXT,
    address_state TEXT,
    address_zip TEXT
  ) STRICT;
`;
