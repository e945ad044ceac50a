/**
 * Stores the alerts of each household. `account_id` deliberately has no reference, so an alert
 * stays when its account is deleted and shows again if the same account id returns.
 */
export default `
  CREATE TABLE balance_alerts (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    account_id TEXT NOT NULL,
    direction TEXT NOT NULL,
    amount INTEGER NOT NULL,
    active INTEGER NOT NULL,
    -- The day on which the alert was created or last changed, and the balance at that time, in
    -- cents. Changes of the balance before that do not trigger the alert.
    since TEXT NOT NULL DEFAULT '',
    balance_then INTEGER NOT NULL DEFAULT 0
  ) STRICT;
  CREATE INDEX balance_alerts_by_user ON balance_alerts (user_id);
`;
