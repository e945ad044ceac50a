export default `
  CREATE TABLE payment_methods (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- Who added the card, if known: a partner's goes when the sharing ends.
    person_id TEXT REFERENCES users (id) ON DELETE CASCADE,
    account_id TEXT,
    brand TEXT,
    last4 TEXT,
    exp TEXT,
    funding TEXT,
    is_default INTEGER NOT NULL DEFAULT 0
  ) STRICT;
`;
