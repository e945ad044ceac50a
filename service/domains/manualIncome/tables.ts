/**
 * Holds the SQL for a table with one row per user and payer, which outlives the payer's paycheck.
 */
export default `
  -- Payers whose deposits the user has marked as income. subscription_id is the paycheck of a payer
  -- who pays regularly, otherwise NULL.
  CREATE TABLE income_payers (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    payer TEXT NOT NULL,
    subscription_id INTEGER REFERENCES subscriptions (id) ON DELETE SET NULL,
    PRIMARY KEY (user_id, payer)
  ) STRICT;
`;
