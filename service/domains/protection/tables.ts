/**
 * Defines the table that `savingsOf` reads for outage refunds. Rows go away with their user or
 * subscription, and the index serves lookups by user.
 */
export default `
  -- Only sample users have outage refunds, because the service never requests any.
  CREATE TABLE outage_refunds (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    ended_at TEXT NOT NULL,
    -- 0 if the provider refused the refund.
    cents INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX outage_refunds_by_user ON outage_refunds (user_id);
`;
