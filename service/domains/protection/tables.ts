export default `
  -- Only samples have these: nothing asks a provider for one.
  CREATE TABLE outage_refunds (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    ended_at TEXT NOT NULL,
    -- 0 where it was refused.
    cents INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX outage_refunds_by_user ON outage_refunds (user_id);
`;
