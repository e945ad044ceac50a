/**
 * `rule_effects` stores the original value of each field that rules have set, and the value from
 * the rules. If a field contains any other value, the user has changed it.
 */
export default `
  CREATE TABLE transaction_rules (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    match_rules TEXT NOT NULL,
    operation TEXT NOT NULL,
    created_at TEXT NOT NULL,
    saved_order INTEGER NOT NULL DEFAULT 0
  ) STRICT;
  CREATE INDEX transaction_rules_by_user ON transaction_rules (user_id);

  CREATE TABLE rule_effects (
    transaction_id TEXT NOT NULL REFERENCES transactions (id) ON DELETE CASCADE,
    field TEXT NOT NULL,
    original ANY,
    given ANY,
    PRIMARY KEY (transaction_id, field)
  ) STRICT, WITHOUT ROWID;
`;
