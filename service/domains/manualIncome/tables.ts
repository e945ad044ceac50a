export default `
  -- The payers whom the user named as income; those with a rhythm have a paycheck.
  CREATE TABLE income_payers (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    payer TEXT NOT NULL,
    subscription_id INTEGER REFERENCES subscriptions (id) ON DELETE SET NULL,
    PRIMARY KEY (user_id, payer)
  ) STRICT;
`;
