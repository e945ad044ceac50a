/**
 * Keeps cards and bank accounts in one table; `account_id` is NULL for a card, and `exp` is text
 * such as `12/30`.
 */
export default `
  CREATE TABLE payment_methods (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- The person who added the card, or NULL if unknown. A partner's cards are deleted when the
    -- sharing ends.
    person_id TEXT REFERENCES users (id) ON DELETE CASCADE,
    account_id TEXT,
    brand TEXT,
    last4 TEXT,
    exp TEXT,
    funding TEXT,
    is_default INTEGER NOT NULL DEFAULT 0
  ) STRICT;
`;
