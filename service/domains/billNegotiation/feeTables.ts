export default `
  CREATE TABLE negotiation_fees (
    id INTEGER PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    cents INTEGER NOT NULL,
    -- When the authorised payment is taken. Without a day the user has to pay.
    due_on TEXT,
    paid_on TEXT,
    -- Of the mailed token that splits it into monthly payments.
    plan_digest TEXT UNIQUE,
    -- Of the mailed tokens that pay it, one behind the other: a payment plan's, and its own.
    pay_digest TEXT,
    -- The negotiation that it is for, which says how it is paid.
    ticket_id TEXT
  ) STRICT;
`;
