/**
 * Defines the table of fees, in which a fee with a payment plan takes several rows. A row counts
 * as owed while `paid_on` is NULL. Without `due_on` it is not collected, because NULL fails the
 * comparison with today.
 */
export default `
  CREATE TABLE negotiation_fees (
    id INTEGER PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    cents INTEGER NOT NULL,
    -- The day on which the chosen payment method is charged. NULL if the user has to pay by a
    -- mailed link.
    due_on TEXT,
    paid_on TEXT,
    -- The digest of the mailed token that splits the fee into monthly payments. NULL if it cannot
    -- be split.
    plan_digest TEXT UNIQUE,
    -- The digests of the mailed tokens that pay the fee, joined without a separator: the one of the
    -- payment plan, then the one of this payment. NULL if no token was mailed.
    pay_digest TEXT,
    -- The negotiation that led to the fee. It contains the payment method that the user chose.
    ticket_id TEXT
  ) STRICT;
`;
